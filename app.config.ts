import { readFileSync } from "node:fs";
import type { ExpoConfig } from "expo/config";
import { inProject, readSchoolBuild } from "./scripts/lib/schoolBuild";

// An app is built for one school, or for many. SCHOOL_BUILD names the JSON file with its values and its own files;
// without it the app is that of the sample school on this machine.
const { values: build, files } = readSchoolBuild();

/** Hosts whose links open the app. */
const linkHosts = [build.DEEPLINK_DOMAIN, build.PELLUMO_DOMAIN].filter(Boolean);

// New code reaches installed apps where the build names its source and the certificate that must have signed it.
const { UPDATES_URL, UPDATES_CERTIFICATE } = build;
const updates: ExpoConfig["updates"] = {
  enabled: Boolean(UPDATES_URL && UPDATES_CERTIFICATE),
  url: UPDATES_URL,
  codeSigningCertificate: UPDATES_CERTIFICATE,
  codeSigningMetadata: UPDATES_CERTIFICATE ? { keyid: "main", alg: "rsa-v1_5-sha256" } : undefined,
  // The app looks by itself, at its start and whenever it comes back.
  checkAutomatically: "NEVER",
};

// Facebook's kit needs both, or it ends the app when it is used.
const { FB_APP_ID: appID, FB_CLIENT_TOKEN: clientToken } = build;
const facebook: ExpoConfig["plugins"] =
  appID && clientToken
    ? [["react-native-fbsdk-next", { appID, clientToken, displayName: build.NAME, scheme: `fb${appID}` }]]
    : [];

// Push messages, the chat of live classes and crash reports come through the school's own project at Google.
const firebase: ExpoConfig["plugins"] = files.googleServices
  ? ["@react-native-firebase/app", "@react-native-firebase/crashlytics"]
  : ["./scripts/native/noGoogleServices.js"];

/** A first start in a browser begins in the colours that the school's app has by itself. */
const isDark =
  files.configuration && /defaultColorMode\W+dark/.test(readFileSync(files.configuration, "utf8"));

const config: ExpoConfig = {
  name: build.NAME,
  slug: "learner-app",
  version: build.APP_VERSION,
  runtimeVersion: build.NATIVE_VERSION,
  updates,
  scheme: build.APP_PACKAGE_NAME,
  orientation: "portrait",
  userInterfaceStyle: "automatic",
  primaryColor: build.primaryColor,
  icon: inProject(files.icon),
  android: {
    package: build.APP_PACKAGE_NAME,
    versionCode: Number(build.VERSION_CODE),
    googleServicesFile: files.googleServices && inProject(files.googleServices),
    // Live rooms are pages of the school, and a page gets no microphone without it.
    permissions: ["android.permission.MODIFY_AUDIO_SETTINGS"],
    blockedPermissions: [
      // The operator's name, all that is read of the telephone, needs no permission.
      "android.permission.READ_PHONE_STATE",
      // The id for advertisements, which Facebook's kit brings along and nothing here reads. A store asks about it.
      "com.google.android.gms.permission.AD_ID",
      // Draws over other apps, which only the tools of a debug build do.
      "android.permission.SYSTEM_ALERT_WINDOW",
      // Without these two, lessons are downloaded by the library's own service alone, on every Android: one after the
      // other, also in the background. What the system's download manager fetches, the library has it delete at the
      // end; and of the jobs that take its place from Android 14 on, all would run at once.
      "android.permission.DOWNLOAD_WITHOUT_NOTIFICATION",
      "android.permission.RUN_USER_INITIATED_JOBS",
    ],
    adaptiveIcon: {
      foregroundImage: inProject(files.adaptiveIcon),
      backgroundColor: build.primaryColor,
    },
    intentFilters: linkHosts.length
      ? [
          {
            action: "VIEW",
            autoVerify: true,
            data: linkHosts.map((host) => ({ scheme: "https", host })),
            category: ["BROWSABLE", "DEFAULT"],
          },
        ]
      : [],
  },
  plugins: [
    "./scripts/native/pageAssets.js",
    "./scripts/native/ownSchool.js",
    "./scripts/native/openedBy.js",
    "./scripts/native/openedFiles.js",
    "./scripts/native/noBackups.js",
    "./scripts/native/mediaNotice.js",
    "./scripts/native/releaseKey.js",
    ["expo-notifications", { icon: inProject(files.notificationIcon), color: build.primaryColor }],
    // Has Gradle take these for the push messages' own, too.
    "@react-native-firebase/messaging",
    [
      "expo-splash-screen",
      {
        image: inProject(files.splash),
        imageWidth: 280,
        backgroundColor: build.splashColor,
        dark: { image: inProject(files.darkSplash), backgroundColor: build.darkSplashColor },
      },
    ],
    // Shipped with the app, they are there when its first screen is drawn.
    ["expo-font", { fonts: ["./public/fonts"] }],
    "@kesha-antonov/react-native-background-downloader",
    "./scripts/native/downloadLimit.js",
    "react-native-zip-archive",
    ["expo-media-control", { notificationIcon: "notification_icon" }],
    ...facebook,
    ...firebase,
    ...(build.API_BASE_URL.startsWith("http://") ? ["./scripts/native/plainHttp.js"] : []),
  ],
  web: {
    bundler: "metro",
    output: "single",
    favicon: inProject(files.favicon),
    themeColor: isDark ? build.darkSplashColor : build.splashColor,
  },
};

export default config;
