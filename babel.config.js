module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // The bundler adds the compiler by itself; the tests must run what it makes of the components too.
    plugins: isTest ? ['babel-plugin-react-compiler'] : [],
  };
};
