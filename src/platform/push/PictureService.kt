package app.morsle

import android.content.Context
import android.graphics.Bitmap
import android.net.Uri
import androidx.core.app.NotificationCompat.BigPictureStyle
import androidx.core.app.NotificationCompat.Builder
import expo.modules.notifications.notifications.model.Notification
import expo.modules.notifications.notifications.model.NotificationBehaviorRecord
import expo.modules.notifications.notifications.presentation.builders.downloadImage
import expo.modules.notifications.service.NotificationsService
import expo.modules.notifications.service.delegates.ExpoPresentationDelegate

/** Shows the app's notifications in place of the package's own service, which knows no pictures. */
class PictureService : NotificationsService() {
  override fun getPresentationDelegate(context: Context) = Pictured(context)
}

class Pictured(context: Context) : ExpoPresentationDelegate(context) {
  override suspend fun createNotification(
    notification: Notification,
    notificationBehavior: NotificationBehaviorRecord?,
  ): android.app.Notification {
    val plain = super.createNotification(notification, notificationBehavior)
    val address = notification.notificationRequest.content.body?.optString("picture")
    if (address.isNullOrEmpty()) return plain
    val picture = downloadImage(Uri.parse(address)) ?: return plain
    // Opened up, it would show the same picture twice.
    val large = BigPictureStyle().bigPicture(picture).bigLargeIcon(null as Bitmap?)
    return Builder(context, plain).setLargeIcon(picture).setStyle(large).build()
  }
}
