module.exports = (api) => {
  const isTest = api.env('test');
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { worklets: !isWeb, reanimated: !isWeb }]],
    plugins: [
      // Metro adds the React Compiler by itself. Jest doesn't, but tests should run the compiled components, too.
      ...(isTest ? ['babel-plugin-react-compiler'] : ['./scripts/kitImports.js']),
      // On the web, animations run on the main thread and don't need the copy of their code for a separate thread.
      ...(isWeb ? [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] : []),
    ],
  };
};
