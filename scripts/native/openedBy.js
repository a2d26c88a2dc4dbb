// Who presses a link or a notification of an app that the system has ended behind the others gets its old screen, built
// anew, and the press a moment later, when no code is there yet to hear of it. So the screen keeps the latest press, for the
// code to ask for, and drops the one that has opened it before.
const { withMainActivity } = require("expo/config-plugins");

const BUILT = "    super.onCreate(null)\n  }\n";
const KEEPING = `    val isFromRecentApps = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecentApps) setIntent(Intent(Intent.ACTION_MAIN))
${BUILT}
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;
const IMPORTED = "import android.os.Bundle\n";

module.exports = (config) =>
  withMainActivity(config, (project) => {
    const { contents } = project.modResults;
    if (!contents.includes(BUILT) || !contents.includes(IMPORTED))
      throw new Error(
        "Links find no place in the Android project's MainActivity, which has changed its form",
      );
    project.modResults.contents = contents
      .replace(IMPORTED, `import android.content.Intent\n${IMPORTED}`)
      .replace(BUILT, KEEPING);
    return project;
  });
