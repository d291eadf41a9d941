module.exports = (api) => {
  const isTest = api.env('test');
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { worklets: !isWeb, reanimated: !isWeb }]],
    plugins: [
      // The bundler adds the compiler by itself; the tests must run what it makes of the components too.
      ...(isTest ? ['babel-plugin-react-compiler'] : ['./scripts/kitImports.js']),
      // In a browser animations run beside everything else: the second copy of their code, for a thread of their own, is dead weight.
      ...(isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
    ],
  };
};
