module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // Without it no test can open a screen that loads its code later.
  plugins: api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : [],
});
