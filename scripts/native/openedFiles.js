// Learners can open downloaded files in other apps. These rules share the app's own folders, in the phone's memory
// and on a memory card. They replace the rules of the file library, which only include its inner folders.
const { mkdirSync, writeFileSync } = require("node:fs");
const { join } = require("node:path");
const { withDangerousMod } = require("expo/config-plugins");

const RULES = `<?xml version="1.0" encoding="utf-8"?>
<paths>
  <files-path name="files" path="." />
  <cache-path name="cache" path="." />
  <external-files-path name="phone" path="." />
  <root-path name="volumes" path="storage/" />
</paths>
`;

const writeRules = (config) => {
  const folder = join(config.modRequest.platformProjectRoot, "app/src/main/res/xml");
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, "file_system_provider_paths.xml"), RULES);
  return config;
};

module.exports = (config) => withDangerousMod(config, ["android", writeRules]);
