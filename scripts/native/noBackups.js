// Stored data is encrypted with a key that never leaves the phone, so another phone couldn't read it. Therefore nothing
// is included in backups, or in the transfer to a new phone, for which Android has separate rules.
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
  // With `tools:replace`, these attributes override those in the manifests of libraries.
  const others = application.$["tools:replace"]?.split(",") ?? [];
  const own = new Set([...others, "android:allowBackup", "android:dataExtractionRules"]);
  application.$["tools:replace"] = [...own].join(",");
  return config;
};

module.exports = (config) => {
  const android = { ...config.android, allowBackup: false };
  return withAndroidManifest(withDangerousMod({ ...config, android }, ["android", writeRules]), nameRules);
};
