// Android blocks unencrypted HTTP in release builds by default. The sample server on a developer's machine has no
// HTTPS.
const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.$["android:usesCleartextTraffic"] = "true";
    return project;
  });
