module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Jest runs plain CommonJS, where import() has to become a promise around require().
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
