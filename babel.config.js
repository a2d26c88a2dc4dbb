module.exports = (api) =>
  api.env("test")
    ? {
        // Modules run when they are first used, as in a finished build.
        presets: [["babel-preset-expo", { lazyImports: (source) => /^(@\/|\.)/.test(source) }]],
        // Metro splits at import() itself; Jest runs plain CommonJS.
        plugins: ["@babel/plugin-transform-dynamic-import"],
      }
    : { presets: ["babel-preset-expo"], plugins: ["./scripts/lib/assignedExports"] };
