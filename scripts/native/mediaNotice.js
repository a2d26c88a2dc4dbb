// If the media library's service runs without the app, its notification says "Unknown" and stays. So the service ends
// when the learner swipes the app away.
// The library's media button receiver is removed, because it would start the service whenever somebody presses a
// headset's button or connects to a car, even days after the last playback. During playback these buttons work
// without the receiver.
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
