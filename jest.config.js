module.exports = {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/src'],
  // A busy machine takes its time for a screen with all its requests.
  testTimeout: 30_000,
  setupFiles: ['<rootDir>/jest.setup.js'],
  moduleNameMapper: {'^#/(.*)$': '<rootDir>/src/$1'},
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native|@react-navigation|expo|@expo|react-redux|@reduxjs|immer|redux|reselect|redux-saga|@redux-saga|typed-redux-saga|bcryptjs)([-/]|$))',
  ],
};
