// Allows unencrypted HTTP, which Android blocks in release builds by default. The sample school's server on a
// developer's machine has no HTTPS.
const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.$["android:usesCleartextTraffic"] = "true";
    return project;
  });
