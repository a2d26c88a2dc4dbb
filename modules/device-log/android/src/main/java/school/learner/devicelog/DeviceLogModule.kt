package school.learner.devicelog

import android.os.Process
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import kotlin.concurrent.thread

private const val ANSWER = "kvoCollectLogsResult"
private const val DEFAULT_LINES = 1500

/** Reads this app's lines of the system log. Android doesn't let an app read the lines of other apps. */
class DeviceLogModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("DeviceLog")
    Events(ANSWER)

    Function("collectNativeLogs") { request: Map<String, Int> ->
      collect(request["numOfLines"] ?: DEFAULT_LINES)
    }
  }

  private fun collect(lines: Int) {
    thread {
      val answer: Map<String, Any?> = try {
        mapOf("result" to "success", "params" to mapOf("nativeLogs" to read(lines)))
      } catch (error: Exception) {
        mapOf("result" to "failed", "params" to mapOf("nativeLogs" to ""))
      }
      sendEvent(ANSWER, answer)
    }
  }

  private fun read(lines: Int): String =
    ProcessBuilder("logcat", "-d", "-t", lines.toString(), "--pid=${Process.myPid()}")
      .redirectErrorStream(true)
      .start()
      .inputStream
      .bufferedReader()
      .use { it.readText() }
}
