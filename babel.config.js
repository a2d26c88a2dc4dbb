module.exports = (api) =>
  api.env("test")
    ? {
        // Compiles modules to run on first use, as in release builds.
        presets: [["babel-preset-expo", { lazyImports: (source) => /^(@\/|\.)/.test(source) }]],
        // Metro handles `import()` itself. Jest runs CommonJS, so `import()` must be compiled.
        plugins: ["@babel/plugin-transform-dynamic-import"],
      }
    : { presets: ["babel-preset-expo"], plugins: ["./scripts/lib/assignedExports"] };
