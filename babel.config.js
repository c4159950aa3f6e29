module.exports = (api) => {
  api.cache(true);
  return { presets: ['babel-preset-expo'], env: { test: { plugins: ['./scripts/jest/dynamicImport.js'] } } };
};
