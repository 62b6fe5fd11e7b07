package app.morsle

import com.clevertap.android.sdk.pushnotification.fcm.CTFcmMessageHandler
import com.google.firebase.messaging.RemoteMessage
import expo.modules.notifications.service.ExpoFirebaseMessagingService

/** Android hands messages to one service only: CleverTap shows its own, all others go to the app. */
class PushService : ExpoFirebaseMessagingService() {
  override fun onMessageReceived(remoteMessage: RemoteMessage) {
    val isShown = CTFcmMessageHandler().createNotification(applicationContext, remoteMessage)
    if (!isShown) super.onMessageReceived(remoteMessage)
  }
}
