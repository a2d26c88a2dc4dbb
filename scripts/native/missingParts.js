// Warns developers of what the school's file lacks.
const { WarningAggregator, withAndroidManifest } = require("expo/config-plugins");
const { readSchoolBuild, warnOfMissingValues } = require("../lib/schoolBuild");

/**
 * Goes to the developer as a warning and stops nothing, so a school without this file can still be
 * prebuilt.
 */
const LACK =
  "The school's file names no google-services.json: this app gets no push messages, opens no live classes that are held in the app, and sends no crash reports.";

// The manifest is returned unchanged, because `withAndroidManifest` only serves to run both checks
// during the prebuild.
module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const build = readSchoolBuild();
    warnOfMissingValues(build);
    if (!build.files.googleServices) WarningAggregator.addWarningAndroid("files.googleServices", LACK);
    return project;
  });
