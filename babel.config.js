module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    // Metro understands import() itself; Jest needs it as a promise of require().
    plugins: isTest ? ['@babel/plugin-transform-dynamic-import'] : [],
  };
};
