// Pages that the app builds from a text load their scripts from its own assets, so that they work offline.
const { copyFileSync, mkdirSync } = require("node:fs");
const { join } = require("node:path");
const { withDangerousMod } = require("expo/config-plugins");

const copyAssets = (config) => {
  const { projectRoot, platformProjectRoot } = config.modRequest;
  const assets = join(platformProjectRoot, "app/src/main/assets");
  mkdirSync(assets, { recursive: true });
  copyFileSync(join(projectRoot, "public/jquery.js"), join(assets, "jquery.js"));
  return config;
};

module.exports = (config) => withDangerousMod(config, ["android", copyAssets]);
