// Checks the Android project that `expo prebuild` has generated: does it contain the school's values, and everything
// that the app's first start and the stores require?
import { existsSync, readFileSync } from "node:fs";
import { dependencies, expo } from "../package.json";
import { readSchoolBuild } from "./lib/schoolBuild";

const { values, files } = readSchoolBuild();
const main = "android/app/src/main";
const code = `${main}/java/${values.APP_PACKAGE_NAME?.replaceAll(".", "/")}`;
/** Escapes a text like Android's resource files do. */
const written = (text: string) =>
  text.replaceAll("&", "&amp;").replaceAll("<", "&lt;").replace(/['"]/g, "\\$&");
const google = files.googleServices
  ? ["com.google.gms.google-services", "com.google.firebase.crashlytics"]
  : [];

const needed: [file: string, ...texts: string[]][] = [
  [
    "android/app/build.gradle",
    `applicationId '${values.APP_PACKAGE_NAME}'`,
    `versionCode ${values.VERSION_CODE}\n`,
    `versionName "${values.APP_VERSION}"`,
    'storePassword System.getenv("RELEASE_KEYSTORE_PASSWORD")',
    'signingConfig System.getenv("RELEASE_KEYSTORE") ? signingConfigs.release',
    ...google.map((plugin) => `apply plugin: '${plugin}'`),
  ],
  ["android/build.gradle", `"${process.env.SCHOOL_BUILD ?? ""}"`],
  ...(files.googleServices
    ? [["android/app/google-services.json", values.APP_PACKAGE_NAME] as [string, string]]
    : []),
  [`${main}/res/values/strings.xml`, written(values.NAME)],
  [`${main}/res/values/colors.xml`, values.primaryColor, values.splashColor],
  [`${main}/res/values-night/colors.xml`, values.darkSplashColor],
  [`${main}/res/drawable-night-xhdpi/splashscreen_logo.png`],
  [`${main}/res/drawable-xhdpi/notification_icon.png`],
  [`${main}/res/mipmap-xhdpi/ic_launcher_foreground.webp`],
  [
    `${main}/AndroidManifest.xml`,
    'android:allowBackup="false"',
    'android:stopWithTask="true"',
    '<uses-feature android:name="android.hardware.camera" android:required="false"/>',
    '<receiver android:name="androidx.media.session.MediaButtonReceiver" tools:node="remove"/>',
    `<data android:scheme="${values.APP_PACKAGE_NAME}"/>`,
    `android:host="${values.DEEPLINK_DOMAIN}"`,
    'android:autoVerify="true"',
  ],
  [`${code}/MainActivity.kt`, "setIntent(intent)", "setIntent(Intent(Intent.ACTION_MAIN))"],
  [
    "node_modules/@kesha-antonov/react-native-background-downloader/android/src/main/java/com/eko/ResumableDownloadService.kt",
    "override fun onTimeout(",
  ],
  [`${main}/res/xml/no_backups.xml`],
  [`${main}/assets/fonts/icomoon.ttf`],
  [`${main}/assets/fonts/DMSans-Regular.ttf`],
  [`${main}/assets/jquery.js`],
  [`${main}/assets/plyr.js`],
];

const faults = needed.flatMap(([file, ...texts]) => {
  if (!existsSync(file)) return [`${file} is missing`];
  const content = readFileSync(file, "utf8");
  return texts.filter((text) => !content.includes(text)).map((text) => `${file} lacks ${text}`);
});

/**
 * All permissions that the app needs. App stores want a reason for each permission, so this script reports all other
 * permissions that the app or a library requests.
 */
const permissions = [
  ...["INTERNET", "ACCESS_NETWORK_STATE", "ACCESS_WIFI_STATE", "WAKE_LOCK", "VIBRATE"],
  // The camera scans codes and takes photos for tickets and profiles. Live rooms need both camera and microphone.
  ...["CAMERA", "RECORD_AUDIO", "MODIFY_AUDIO_SETTINGS"],
  // Downloads and audio continue in the background.
  ...["FOREGROUND_SERVICE", "FOREGROUND_SERVICE_DATA_SYNC", "FOREGROUND_SERVICE_MEDIA_PLAYBACK"],
  ...["POST_NOTIFICATIONS", "RECEIVE_BOOT_COMPLETED"],
  // Before Android 13, apps need these permissions to access files.
  ...["READ_EXTERNAL_STORAGE", "WRITE_EXTERNAL_STORAGE"],
].map((name) => `android.permission.${name}`);

const linked = Object.keys(dependencies).filter((name) => !expo.autolinking.android.exclude.includes(name));
const manifestOf = (folder: string) => {
  const path = `${folder}/src/main/AndroidManifest.xml`;
  return existsSync(path) ? readFileSync(path, "utf8") : "";
};
const own = manifestOf("android/app");
const libraries = linked.map((name) => manifestOf(`node_modules/${name}/android`)).join("");

const entries = (manifest: string, tag: string) =>
  [...manifest.matchAll(new RegExp(`<${tag}\\s[^>]*`, "g"))].map(([text]) => ({
    text,
    name: /android:name\s*=\s*"([^"]*)"/.exec(text)?.[1] ?? "",
  }));
const isRemoved = (name: string) =>
  entries(own, "uses-permission").some(
    (entry) => entry.name === name && entry.text.includes('tools:node="remove"'),
  );
for (const name of new Set(entries(own + libraries, "uses-permission").map((entry) => entry.name)))
  if (!permissions.includes(name) && !isRemoved(name))
    faults.push(`The app asks for ${name}, and nothing needs it`);

// The Gradle build fails if the app and a library set different values for the same `meta-data` name.
const said = new Set(entries(libraries, "meta-data").map((entry) => entry.name));
for (const { name, text } of entries(own, "meta-data"))
  if (said.has(name) && !text.includes("tools:replace"))
    faults.push(`A library sets ${name}, too: one must give way`);

for (const fault of faults) console.error(fault);
process.exit(faults.length ? 1 : 0);
