// Looks into the Android project that a prebuild has written: is it wholly the school's, with all that its start needs?
import { existsSync, readFileSync } from "node:fs";
import { readSchoolBuild } from "./lib/schoolBuild";

const { values } = readSchoolBuild();
const main = "android/app/src/main";

const needed: [file: string, ...texts: string[]][] = [
  ["android/app/build.gradle", `applicationId '${values.APP_PACKAGE_NAME}'`],
  ["android/build.gradle", `"${process.env.SCHOOL_BUILD ?? ""}"`],
  [`${main}/res/values/strings.xml`, values.NAME],
  [`${main}/res/values/colors.xml`, values.primaryColor, values.splashColor],
  [`${main}/res/values-night/colors.xml`, values.darkSplashColor],
  [`${main}/res/drawable-night-xhdpi/splashscreen_logo.png`],
  [`${main}/res/mipmap-xhdpi/ic_launcher_foreground.webp`],
  [
    `${main}/AndroidManifest.xml`,
    "android.permission.MODIFY_AUDIO_SETTINGS",
    'android:allowBackup="false"',
    // Downloaded files would be deleted again.
    'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION" tools:node="remove"',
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

for (const fault of faults) console.error(fault);
process.exit(faults.length ? 1 : 0);
