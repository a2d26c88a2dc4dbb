package school.learner.nightmode

import android.app.UiModeManager
import android.os.Build
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/**
 * Tells Android whether the app is in dark mode. Android stores this and uses it for the splash screen of the next
 * start.
 */
class NightModeModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("NightMode")

    Function("keep") { isDark: Boolean ->
      keep(isDark)
    }
  }

  private fun keep(isDark: Boolean) {
    // Before Android 12, the splash screen follows the phone's own dark mode setting.
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.S) return
    val mode = if (isDark) UiModeManager.MODE_NIGHT_YES else UiModeManager.MODE_NIGHT_NO
    appContext.reactContext?.getSystemService(UiModeManager::class.java)?.setApplicationNightMode(mode)
  }
}
