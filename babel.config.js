module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // The tests' modules can't load others with import(): there it becomes a require().
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
