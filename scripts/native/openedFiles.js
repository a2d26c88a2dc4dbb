// Learners can open downloaded files in other apps. For this, Android needs rules that name the folders from which
// files may be shared: the app's own folders in the phone's memory and on a memory card. These rules replace those of
// the file library, which only include the folders in the internal storage.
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
