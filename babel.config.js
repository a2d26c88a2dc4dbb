module.exports = (api) =>
  api.env("test")
    ? {
        // Lazy imports: as in release builds, a module runs when it is first used, not when it is imported.
        presets: [["babel-preset-expo", { lazyImports: (source) => /^(@\/|\.)/.test(source) }]],
        // Metro handles `import()` itself. Jest runs CommonJS, so `import()` must be compiled.
        plugins: ["@babel/plugin-transform-dynamic-import"],
      }
    : { presets: ["babel-preset-expo"], plugins: ["./scripts/lib/assignedExports"] };
