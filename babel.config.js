module.exports = (api) => {
  const test = api.env("test");
  return {
    presets: ["babel-preset-expo"],
    // Metro splits at import() itself; Jest runs plain CommonJS.
    plugins: test ? ["@babel/plugin-transform-dynamic-import"] : [],
  };
};
