module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Jest runs CommonJS modules, where import() has to be compiled to a promise around require().
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
