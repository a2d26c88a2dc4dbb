package school.learner.files

import android.content.Context
import android.content.Intent
import android.net.Uri
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File
import java.io.IOException
import java.util.concurrent.Executors
import kotlinx.coroutines.CoroutineScope
import kotlinx.coroutines.Dispatchers
import kotlinx.coroutines.SupervisorJob
import kotlinx.coroutines.asCoroutineDispatcher
import kotlinx.coroutines.cancel

/**
 * Files in the app's own folders on the phone's shared memory and on cards. The framework's file library refuses
 * to create, move or delete anything there.
 */
class DeviceFilesModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  // All modules of the framework share one thread, and a package of a thousand files takes its time to go. Changes are
  // made one after the other, and nobody who only looks has to wait for them.
  private val changing = Executors.newSingleThreadExecutor()
  private val changes = CoroutineScope(SupervisorJob() + changing.asCoroutineDispatcher())
  private val looks = CoroutineScope(SupervisorJob() + Dispatchers.IO)

  override fun definition() = ModuleDefinition {
    Name("DeviceFiles")

    OnDestroy {
      looks.cancel()
      changes.cancel()
      changing.shutdown()
    }

    Function("getHome") {
      context.getExternalFilesDir(null)?.absolutePath
    }

    // The phone's own memory comes first. A card that is being taken out has no folder.
    AsyncFunction("getVolumes") {
      context.getExternalFilesDirs(null).filterNotNull().map { folder ->
        mapOf("path" to folder.absolutePath, "freemem" to folder.usableSpace.toDouble())
      }
    }.runOnQueue(looks)

    AsyncFunction("list") { folder: String ->
      val entries = File(folder).listFiles() ?: throw IOException("$folder can't be listed")
      entries.map { mapOf("name" to it.name, "isFolder" to it.isDirectory) }
    }.runOnQueue(looks)

    AsyncFunction("getSize") { path: String ->
      File(path).walk().filter { it.isFile }.map { it.length() }.sum().toDouble()
    }.runOnQueue(looks)

    // What another app has may lie in a cloud, and takes its time to come.
    AsyncFunction("fetch") { address: String ->
      fetch(Uri.parse(address)).absolutePath
    }.runOnQueue(looks)

    // Nobody waits for the other app's end: whoever swipes both away would never hear of it.
    AsyncFunction("show") { address: String, type: String ->
      val flags = Intent.FLAG_GRANT_READ_URI_PERMISSION or Intent.FLAG_ACTIVITY_SINGLE_TOP
      val view = Intent(Intent.ACTION_VIEW).setDataAndType(Uri.parse(address), type).addFlags(flags)
      appContext.throwingActivity.startActivity(view)
    }

    AsyncFunction("makeFolder") { path: String ->
      makeFolder(File(path))
    }.runOnQueue(changes)

    AsyncFunction("write") { path: String, text: String ->
      val file = File(path)
      file.parentFile?.let { makeFolder(it) }
      file.writeText(text)
    }.runOnQueue(changes)

    AsyncFunction("move") { from: String, to: String ->
      if (!File(from).renameTo(File(to))) throw IOException("$from can't be moved to $to")
    }.runOnQueue(changes)

    AsyncFunction("remove") { path: String ->
      val file = File(path)
      if (file.exists() && !file.deleteRecursively()) throw IOException("$path can't be removed")
    }.runOnQueue(changes)
  }

  private fun fetch(address: Uri): File {
    val file = File.createTempFile("fetched", null, context.cacheDir)
    try {
      val source = context.contentResolver.openInputStream(address) ?: throw IOException("$address can't be read")
      source.use { from -> file.outputStream().use { from.copyTo(it) } }
    } catch (error: Throwable) {
      file.delete()
      throw error
    }
    return file
  }

  private fun makeFolder(folder: File) {
    if (!folder.mkdirs() && !folder.isDirectory) throw IOException("$folder can't be made")
  }
}
