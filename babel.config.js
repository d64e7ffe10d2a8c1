module.exports = function (api) {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    // Phones move things on a thread of their own, and carry the code for it a second time, as texts. Browsers need no
    // copy, but the preset adds its plugin without options.
    presets: [['babel-preset-expo', { web: { reanimated: false } }]],
    plugins: isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
    // Jest has no dynamic import: there it becomes a plain require.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
