// From Android 15 on a service that fetches data may run for six hours a day without its app being opened, and the system
// ends the app of one that doesn't stop when it is told to. The library's doesn't hear of it, and no class can extend it. So
// its source gets what is missing: transfers rest with what has come, and go on when the app is opened.
const { withDangerousMod } = require("expo/config-plugins");
const { readFileSync, renameSync, writeFileSync } = require("node:fs");
const { join } = require("node:path");

const LIBRARY =
  "node_modules/@kesha-antonov/react-native-background-downloader/android/src/main/java/com/eko";
const PLACE = "  override fun onDestroy() {\n";
const STOPPING = `  override fun onTimeout(startId: Int, fgsType: Int) {
    for (id in activeDownloads.keys) pauseDownload(id)
    releaseWakeLock()
    stopForeground(STOP_FOREGROUND_REMOVE)
    isForeground = false
    stopSelf()
  }

`;

function addStopping(path) {
  const source = readFileSync(path, "utf8");
  if (source.includes("fun onTimeout(")) return;
  if (!source.includes(PLACE))
    throw new Error(
      "The limit of downloads finds no place in the library's service, which has changed its form",
    );
  // Installed files may be shared with other projects, so this one is replaced, not written to.
  writeFileSync(`${path}.new`, source.replace(PLACE, STOPPING + PLACE));
  renameSync(`${path}.new`, path);
}

module.exports = (config) =>
  withDangerousMod(config, [
    "android",
    (project) => {
      addStopping(join(project.modRequest.projectRoot, LIBRARY, "ResumableDownloadService.kt"));
      return project;
    },
  ]);
