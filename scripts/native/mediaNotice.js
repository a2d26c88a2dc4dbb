// Who swipes the app away ends what it plays. Without this the system would begin the library's service once more, whose
// notice then says "Unknown" and stays.
const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

const NAME = "expo.modules.mediacontrol.MediaPlaybackService";

module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const others = (application.service ?? []).filter(({ $ }) => $["android:name"] !== NAME);
    application.service = [...others, { $: { "android:name": NAME, "android:stopWithTask": "true" } }];
    return project;
  });
