const {join} = require('node:path');

/** The app with the modules that only phones have. */
module.exports = platform => ({
  preset: `jest-expo/${platform}`,
  rootDir: join(__dirname, '..'),
  roots: ['<rootDir>/phone'],
  setupFiles: ['<rootDir>/phone/nativeModules.ts'],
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
