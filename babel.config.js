module.exports = (api) => {
  const test = api.env("test");
  const isFinished = api.caller((caller) => caller?.name === "metro" && !caller.isDev);
  return {
    presets: ["babel-preset-expo"],
    plugins: [
      // Metro splits at import() itself; Jest runs plain CommonJS.
      ...(test ? ["@babel/plugin-transform-dynamic-import"] : []),
      ...(isFinished && !test ? ["./scripts/build/singleImports.js"] : []),
    ],
  };
};
