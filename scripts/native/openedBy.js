// Android may end the app's activity in the background. If the learner then presses a link or a notification, Android
// recreates the activity with its old intent, and delivers the new one a moment later, when no JavaScript code can
// receive it yet.
// So the activity stores the latest intent until the JavaScript code is ready to read it. A recreated activity drops
// its old intent, because the link in the old intent has already been opened.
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
