package school.learner.files

import android.content.Context
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File
import java.io.IOException

/**
 * Files in the app's own folders on the phone's shared memory and on cards. The framework's file library refuses
 * to create, move or delete anything there.
 */
class DeviceFilesModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("DeviceFiles")

    Function("getHome") {
      context.getExternalFilesDir(null)?.absolutePath
    }

    // The phone's own memory comes first. A card that is being taken out has no folder.
    AsyncFunction("getVolumes") {
      context.getExternalFilesDirs(null).filterNotNull().map { folder ->
        mapOf("path" to folder.absolutePath, "freemem" to folder.usableSpace.toDouble())
      }
    }

    AsyncFunction("list") { folder: String ->
      val entries = File(folder).listFiles() ?: throw IOException("$folder can't be listed")
      entries.map { mapOf("name" to it.name, "isFolder" to it.isDirectory) }
    }

    AsyncFunction("getSize") { path: String ->
      File(path).walk().filter { it.isFile }.map { it.length() }.sum().toDouble()
    }

    AsyncFunction("makeFolder") { path: String ->
      makeFolder(File(path))
    }

    AsyncFunction("write") { path: String, text: String ->
      val file = File(path)
      file.parentFile?.let { makeFolder(it) }
      file.writeText(text)
    }

    AsyncFunction("move") { from: String, to: String ->
      if (!File(from).renameTo(File(to))) throw IOException("$from can't be moved to $to")
    }

    AsyncFunction("remove") { path: String ->
      val file = File(path)
      if (file.exists() && !file.deleteRecursively()) throw IOException("$path can't be removed")
    }
  }

  private fun makeFolder(folder: File) {
    if (!folder.mkdirs() && !folder.isDirectory) throw IOException("$folder can't be made")
  }
}
