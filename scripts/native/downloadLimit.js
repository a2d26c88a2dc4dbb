// Since Android 15, a data sync service may run in the background for six hours a day. After that, the system calls the
// service's `onTimeout`, and crashes the app if the service doesn't stop. The download library's service lacks this
// method and can't be extended, so this plugin adds `onTimeout` to the library's source. The added method pauses all
// downloads, which resume when the app is opened.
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
  // Installed files may be hard links that other projects share, so the file is replaced instead of changed in place.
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
