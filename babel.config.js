/** Must run before all others. */
const FIRST = ['expo', 'expo-asset'];
const ENTRY = require.resolve('./index.ts');

/** A file that gathers others. Each of those is loaded when somebody first uses it: at a start, half of them never are. */
const isIndex = (file) => /\/(index|Animated)\.(js|tsx?)$/.test(file) && file !== ENTRY && !isComponent(file);
/** The browser's toolkit has an `index.js` for each of its components. */
const isComponent = (file) => /\/react-native-web\/dist\/\w+\//.test(file);

module.exports = function (api) {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  // Phones move things on a thread of their own, and carry the code for it a second time, as texts. Browsers need no
  // copy, but the preset adds its plugin without options.
  const options = { web: { reanimated: false } };
  const lazyImports = (name) => !FIRST.includes(name);
  return {
    presets: [['babel-preset-expo', options]],
    plugins: isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : [],
    overrides: [{ test: isIndex, presets: [['babel-preset-expo', { ...options, lazyImports }]] }],
    // Jest has no dynamic import: there it becomes a plain require.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
