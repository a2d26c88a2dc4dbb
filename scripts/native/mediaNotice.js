// The library's service without the app has a notice that says "Unknown" and stays. So the system doesn't begin it once
// more for who swipes the app away, and a headset's button reaches it only while something plays: the receiver that goes
// would begin it for a press, or for a car that connects, days after the last sound.
const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

const NAME = "expo.modules.mediacontrol.MediaPlaybackService";
const RECEIVER = "androidx.media.session.MediaButtonReceiver";

module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const others = (application.service ?? []).filter(({ $ }) => $["android:name"] !== NAME);
    application.service = [...others, { $: { "android:name": NAME, "android:stopWithTask": "true" } }];
    application.receiver = [
      ...(application.receiver ?? []),
      { $: { "android:name": RECEIVER, "tools:node": "remove" } },
    ];
    return project;
  });
