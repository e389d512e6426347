module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Jest can't run `import()` without extra flags, so compile it to `require`.
    env: {test: {plugins: ['@babel/plugin-transform-dynamic-import']}},
  };
};
