// What the app stores is encrypted with a key that never leaves the phone: on another one nobody could read it. So none of
// it goes into backups, or along when a new phone is set up from the old one, which asks by rules of its own.
const { mkdirSync, writeFileSync } = require("node:fs");
const { join } = require("node:path");
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require("expo/config-plugins");

const DOMAINS = ["root", "file", "database", "sharedpref", "external"];
const nothing = DOMAINS.map((domain) => `    <exclude domain="${domain}" path="." />`).join("\n");
const RULES = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${nothing}
  </cloud-backup>
  <device-transfer>
${nothing}
  </device-transfer>
</data-extraction-rules>
`;

const writeRules = (config) => {
  const folder = join(config.modRequest.platformProjectRoot, "app/src/main/res/xml");
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, "no_backups.xml"), RULES);
  return config;
};

const nameRules = (config) => {
  const application = AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults);
  application.$["android:dataExtractionRules"] = "@xml/no_backups";
  // Whatever a library says in its own manifest.
  const others = application.$["tools:replace"]?.split(",") ?? [];
  const own = new Set([...others, "android:allowBackup", "android:dataExtractionRules"]);
  application.$["tools:replace"] = [...own].join(",");
  return config;
};

module.exports = (config) => {
  const android = { ...config.android, allowBackup: false };
  return withAndroidManifest(withDangerousMod({ ...config, android }, ["android", writeRules]), nameRules);
};
