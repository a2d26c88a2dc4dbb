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
 * Reads and changes files in the app's own folders on shared storage and on SD cards. Expo's file library can't create,
 * move or delete files there.
 */
class DeviceFilesModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  // All Expo modules share one thread, and deleting a folder of a thousand files takes long. Changes
  // therefore run one after the other on a thread of their own, and reading doesn't wait for them.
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

    // Android lists the phone's own storage first. The folder is null for an SD card that is being removed.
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

    // Copies another app's file to the cache. That app may have to download the file from the cloud first.
    AsyncFunction("fetch") { address: String ->
      fetch(Uri.parse(address)).absolutePath
    }.runOnQueue(looks)

    // Doesn't wait for a result from the app that shows the file: if the user swipes both apps away, no result ever
    // arrives.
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
