// Web pages that the app generates load their scripts from the app's assets, so that the pages work offline.
const { copyFileSync, mkdirSync } = require("node:fs");
const { join } = require("node:path");
const { withDangerousMod } = require("expo/config-plugins");

const copyAssets = (config) => {
  const { projectRoot, platformProjectRoot } = config.modRequest;
  const assets = join(platformProjectRoot, "app/src/main/assets");
  mkdirSync(assets, { recursive: true });
  for (const file of ["jquery.js", "plyr.css", "plyr.js"])
    copyFileSync(join(projectRoot, "public", file), join(assets, file));
  return config;
};

module.exports = (config) => withDangerousMod(config, ["android", copyAssets]);
