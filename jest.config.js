const phone = require('./phone/jest.project');

const moduleNameMapper = {'^#/(.*)$': '<rootDir>/src/$1'};

const web = {
  preset: 'jest-expo/web',
  roots: ['<rootDir>/src'],
  setupFiles: ['<rootDir>/jest.setup.js'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native|@react-navigation|expo|@expo|react-redux|@reduxjs|immer|redux|reselect|redux-saga|@redux-saga|typed-redux-saga|bcryptjs)([-/]|$))',
  ],
};

module.exports = {
  // Rendering a screen with all its requests can take long on a busy machine.
  testTimeout: 30_000,
  projects: [web, phone('android'), phone('ios')].map(project => ({...project, moduleNameMapper})),
};
