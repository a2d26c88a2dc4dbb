const { unstable_transformerPath: standard } = require("expo/metro-config");
const transformer = require(standard);

/**
 * In a finished browser build names are exported as plain values. Getters, which follow a variable that is assigned
 * anew later, would cost the start a tenth of its time; libraries of the phone rely on them.
 */
const withPlainExports = (options) =>
  options.platform === "web" && !options.dev
    ? { ...options, customTransformOptions: { ...options.customTransformOptions, liveBindings: "false" } }
    : options;

module.exports = {
  ...transformer,
  transform: (config, root, file, data, options) =>
    transformer.transform(config, root, file, data, withPlainExports(options)),
};
