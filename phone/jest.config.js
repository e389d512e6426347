const {join} = require('node:path');
const {moduleNameMapper} = require('../jest.config');

/** The app with the modules that only phones have. */
const phone = platform => ({
  preset: `jest-expo/${platform}`,
  rootDir: join(__dirname, '..'),
  roots: ['<rootDir>/phone'],
  setupFiles: ['<rootDir>/phone/nativeModules.ts'],
  moduleNameMapper,
  transform: {
    '\\.m?[jt]sx?$': [
      'babel-jest',
      {
        caller: {name: 'metro', bundler: 'jest', platform},
        configFile: false,
        // Like the bundler, which runs a module when its first export is used.
        presets: [['babel-preset-expo', {lazyImports: true}]],
        plugins: ['@babel/plugin-transform-dynamic-import'],
      },
    ],
  },
  transformIgnorePatterns: [
    'node_modules/(?!.*(react-native|react-navigation|expo|redux|immer|reselect|bcryptjs|firebase|idb|superstruct))',
  ],
});

module.exports = {testTimeout: 300_000, silent: true, projects: [phone('android'), phone('ios')]};
