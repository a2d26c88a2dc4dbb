// Release builds are signed with the school's own key. Gradle reads the key and its passwords from
// environment variables, so that no file of this project contains them. Without these variables, Gradle signs
// with the debug key, which no store accepts.
const { withAppBuildGradle } = require("expo/config-plugins");

const CONFIGURATION = `    signingConfigs {
        release {
            def keystore = System.getenv("RELEASE_KEYSTORE")
            if (keystore) {
                storeFile rootDir.parentFile.toPath().resolve(keystore).toFile()
                storePassword System.getenv("RELEASE_KEYSTORE_PASSWORD")
                keyAlias System.getenv("RELEASE_KEY_ALIAS")
                keyPassword System.getenv("RELEASE_KEY_PASSWORD") ?: System.getenv("RELEASE_KEYSTORE_PASSWORD")
            }
        }`;
const CHOICE =
  'signingConfig System.getenv("RELEASE_KEYSTORE") ? signingConfigs.release : signingConfigs.debug';

function sign(gradle) {
  const [before, release] = gradle.split(/(?=^ {8}release \{)/m);
  const signed =
    before.replace(/^ {4}signingConfigs \{/m, CONFIGURATION) +
    (release ?? "").replace("signingConfig signingConfigs.debug", CHOICE);
  if (!signed.includes(CONFIGURATION) || !signed.includes(CHOICE))
    throw new Error(
      "The release's key finds no place in android/app/build.gradle, which has changed its form",
    );
  return signed;
}

module.exports = (config) =>
  withAppBuildGradle(config, (project) => {
    project.modResults.contents = sign(project.modResults.contents);
    return project;
  });
