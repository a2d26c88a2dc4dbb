// Warns developers that the school's build has no google-services.json. The warning appears at the end of the prebuild,
// where it is easy to notice.
const { WarningAggregator, withAndroidManifest } = require("expo/config-plugins");

const LACK =
  "The school's file names no google-services.json: this app gets no push messages, no chat in live classes, and sends no crash reports.";

module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    WarningAggregator.addWarningAndroid("files.googleServices", LACK);
    return project;
  });
