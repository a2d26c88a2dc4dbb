package school.learner.nightmode

import android.app.UiModeManager
import android.os.Build
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Tells the system which colours the app is in. It keeps that, and draws the next start's splash accordingly. */
class NightModeModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("NightMode")

    Function("keep") { isDark: Boolean ->
      keep(isDark)
    }
  }

  private fun keep(isDark: Boolean) {
    // Older systems go by the phone's own setting alone.
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.S) return
    val mode = if (isDark) UiModeManager.MODE_NIGHT_YES else UiModeManager.MODE_NIGHT_NO
    appContext.reactContext?.getSystemService(UiModeManager::class.java)?.setApplicationNightMode(mode)
  }
}
