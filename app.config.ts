import { readFileSync } from "node:fs";
import type { ExpoConfig } from "expo/config";
import { inProject, readSchoolBuild } from "./scripts/lib/schoolBuild";

// The environment variable SCHOOL_BUILD names the build's JSON file. The default is the sample school's file.
const { values: build, files } = readSchoolBuild();

/** Hosts whose links open the app. */
const linkHosts = [build.DEEPLINK_DOMAIN, build.PELLUMO_DOMAIN].filter(Boolean);

// Over-the-air updates need a source and the certificate that signs them. Without both they are switched off.
const { UPDATES_URL, UPDATES_CERTIFICATE } = build;
const updates: ExpoConfig["updates"] = {
  enabled: Boolean(UPDATES_URL && UPDATES_CERTIFICATE),
  url: UPDATES_URL,
  codeSigningCertificate: UPDATES_CERTIFICATE,
  codeSigningMetadata: UPDATES_CERTIFICATE ? { keyid: "main", alg: "rsa-v1_5-sha256" } : undefined,
  // The app checks for updates itself, at the start and when it returns to the front.
  checkAutomatically: "NEVER",
};

// Facebook's SDK crashes the app if one of these values is missing, so its plugin is only used if both are set.
const { FB_APP_ID: appID, FB_CLIENT_TOKEN: clientToken } = build;
const facebook: ExpoConfig["plugins"] =
  appID && clientToken
    ? [["react-native-fbsdk-next", { appID, clientToken, displayName: build.NAME, scheme: `fb${appID}` }]]
    : [];

// Push messages, live classes that are held in the app and crash reports need the school's own Firebase project.
const firebase: ExpoConfig["plugins"] = files.googleServices
  ? ["@react-native-firebase/app", "@react-native-firebase/crashlytics"]
  : [];

/** Whether the school's default colour mode is dark. On a first start in a browser, the page uses this mode. */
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
    // Some live classes are web pages, and a web view needs this permission to use the microphone.
    permissions: ["android.permission.MODIFY_AUDIO_SETTINGS"],
    blockedPermissions: [
      // Blocked because the app only reads the network operator's name, which needs no permission.
      "android.permission.READ_PHONE_STATE",
      // Blocked because app stores demand a reason for it, and the app doesn't use the advertising id.
      "com.google.android.gms.permission.AD_ID",
      // Blocked because only the developer tools of a debug build draw over other apps.
      "android.permission.SYSTEM_ALERT_WINDOW",
      // Blocked so that the download library uses its own service, which downloads one lesson after another,
      // also in the background. With the first permission, the library would use Android's download manager,
      // and delete each file after its download. With the second, Android 14 and later would run all
      // downloads at once.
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
    "./scripts/native/missingParts.js",
    "./scripts/native/optionalHardware.js",
    "./scripts/native/openedBy.js",
    "./scripts/native/openedFiles.js",
    "./scripts/native/noBackups.js",
    "./scripts/native/mediaNotice.js",
    "./scripts/native/releaseKey.js",
    ["expo-notifications", { icon: inProject(files.notificationIcon), color: build.primaryColor }],
    // `expo-notifications` and Firebase's messaging library both set a notification colour. Without this
    // plugin, the two colours conflict and the Android build fails.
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
    // These fonts are part of the native app, so they are available at the first render.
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
