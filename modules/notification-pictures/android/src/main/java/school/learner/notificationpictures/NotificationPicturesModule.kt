package school.learner.notificationpictures

import android.app.Notification
import android.app.NotificationManager
import android.content.Context
import android.graphics.Bitmap
import android.graphics.BitmapFactory
import android.service.notification.StatusBarNotification
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.IOException
import java.net.URL
import kotlinx.coroutines.CoroutineScope
import kotlinx.coroutines.Dispatchers
import kotlinx.coroutines.SupervisorJob
import kotlinx.coroutines.cancel

private const val TIMEOUT_MS = 15_000
private const val LOOKS = 20
private const val BETWEEN_LOOKS_MS = 250L

/** Adds pictures to notifications, because the notifications library shows only their texts. */
class NotificationPicturesModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private val loads = CoroutineScope(SupervisorJob() + Dispatchers.IO)

  override fun definition() = ModuleDefinition {
    Name("NotificationPictures")

    OnDestroy {
      loads.cancel()
    }

    AsyncFunction("add") { identifier: String, address: String ->
      add(identifier, load(address))
    }.runOnQueue(loads)
  }

  private fun load(address: String): Bitmap {
    val connection = URL(address).openConnection()
    connection.connectTimeout = TIMEOUT_MS
    connection.readTimeout = TIMEOUT_MS
    return connection.getInputStream().use { BitmapFactory.decodeStream(it) }
      ?: throw IOException("There is no picture at $address")
  }

  private fun add(identifier: String, picture: Bitmap) {
    val manager = context.getSystemService(Context.NOTIFICATION_SERVICE) as NotificationManager
    // A notification that was pressed or dismissed in the meantime must not reappear.
    val shown = find(manager, identifier) ?: return
    val notification = Notification.Builder.recoverBuilder(context, shown.notification)
      .setStyle(Notification.BigPictureStyle().bigPicture(picture))
      .setOnlyAlertOnce(true)
      .build()
    manager.notify(shown.tag, shown.id, notification)
  }

  /**
   * Finds a notification by its identifier, which the notifications library stores as the notification's tag. The
   * library may show the notification a moment after it was requested, so this function looks for it several times.
   */
  private fun find(manager: NotificationManager, identifier: String): StatusBarNotification? {
    repeat(LOOKS) {
      manager.activeNotifications.find { it.tag == identifier }?.let { return it }
      Thread.sleep(BETWEEN_LOOKS_MS)
    }
    return null
  }
}
