module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Node.js runs the unit tests, and loads no module later by itself.
    env: {test: {plugins: ['@babel/plugin-transform-dynamic-import']}},
  };
};
