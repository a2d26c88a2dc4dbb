// A release reaches only encrypted addresses, unless it says otherwise. The sample server on a developer's machine has none.
const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    application.$["android:usesCleartextTraffic"] = "true";
    return project;
  });
