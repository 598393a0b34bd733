module.exports = (api) => {
  api.cache(true);
  // With outlining, small functions in gestures and animated styles crash on the phone; no browser shows it.
  return {
    presets: [["babel-preset-expo", { "react-compiler": { environment: { enableFunctionOutlining: false } } }]],
  };
};
