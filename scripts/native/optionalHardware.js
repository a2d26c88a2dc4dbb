// Stores hide an app from devices that lack a camera or a microphone if the app requests the permission to use them.
// Only some features need them, so the manifest declares this hardware as optional.
const { withAndroidManifest } = require("expo/config-plugins");

const OPTIONAL = ["camera", "camera.autofocus", "microphone"];

module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    const features = OPTIONAL.map((name) => ({
      $: { "android:name": `android.hardware.${name}`, "android:required": "false" },
    }));
    manifest["uses-feature"] = [...(manifest["uses-feature"] ?? []), ...features];
    return project;
  });
