package app.morsle.downloads

import android.app.DownloadManager
import android.app.Notification
import android.app.NotificationChannel
import android.app.NotificationManager
import android.app.PendingIntent
import android.content.ContentUris
import android.content.ContentValues
import android.content.Context
import android.content.Intent
import android.media.MediaScannerConnection
import android.net.Uri
import android.os.Build
import android.os.Environment
import android.provider.MediaStore.Downloads
import androidx.annotation.RequiresApi
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File

private const val PDF = "application/pdf"
private const val CHANNEL = "Downloads"

/**
 * Keeps documents in the folder that people know as Downloads, and answers with the address by which
 * other apps may read them. The other half is `src/platform/files/downloads.ts`.
 */
class DownloadsModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("Downloads")

    AsyncFunction("find") { name: String, promise: Promise ->
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.Q) {
        promise.resolve(find(name)?.toString())
      } else if (fileOf(name).exists()) {
        scan(fileOf(name), promise)
      } else {
        promise.resolve(null)
      }
    }

    AsyncFunction("keep") { path: String, name: String, promise: Promise ->
      val document = File(path)
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.Q) {
        val address = store(document, name)
        announce(name, address)
        promise.resolve(address.toString())
      } else {
        val kept = document.copyTo(fileOf(name), overwrite = true)
        context.getSystemService(DownloadManager::class.java)
          .addCompletedDownload(name, name, true, PDF, kept.path, kept.length(), true)
        scan(kept, promise)
      }
    }
  }

  /** Of this app alone: Android shows it no others. */
  @RequiresApi(Build.VERSION_CODES.Q)
  private fun find(name: String): Uri? {
    val resolver = context.contentResolver
    val found = resolver.query(
      Downloads.EXTERNAL_CONTENT_URI,
      arrayOf(Downloads._ID),
      "${Downloads.DISPLAY_NAME} = ?",
      arrayOf(name),
      null,
    )?.use {
      if (it.moveToFirst()) ContentUris.withAppendedId(Downloads.EXTERNAL_CONTENT_URI, it.getLong(0))
      else null
    } ?: return null
    // People may have deleted the file, and Android not have noticed.
    val isThere = runCatching { resolver.openFileDescriptor(found, "r")!!.close() }.isSuccess
    if (!isThere) resolver.delete(found, null, null)
    return if (isThere) found else null
  }

  @RequiresApi(Build.VERSION_CODES.Q)
  private fun store(document: File, name: String): Uri {
    val resolver = context.contentResolver
    val entry = ContentValues().apply {
      put(Downloads.DISPLAY_NAME, name)
      put(Downloads.MIME_TYPE, PDF)
      put(Downloads.RELATIVE_PATH, Environment.DIRECTORY_DOWNLOADS)
    }
    val address = find(name) ?: resolver.insert(Downloads.EXTERNAL_CONTENT_URI, entry)!!
    try {
      resolver.openOutputStream(address, "wt")!!.use { to ->
        document.inputStream().use { it.copyTo(to) }
      }
    } catch (cause: Exception) {
      // Nobody shall find half of one.
      resolver.delete(address, null, null)
      throw cause
    }
    return address
  }

  /** Shows nothing where the app may show no notifications. */
  @RequiresApi(Build.VERSION_CODES.Q)
  private fun announce(name: String, address: Uri) {
    val manager = context.getSystemService(NotificationManager::class.java)
    manager.createNotificationChannel(
      NotificationChannel(CHANNEL, CHANNEL, NotificationManager.IMPORTANCE_LOW),
    )
    val view = Intent(Intent.ACTION_VIEW)
      .setDataAndType(address, PDF)
      .addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION or Intent.FLAG_ACTIVITY_NEW_TASK)
    val flags = PendingIntent.FLAG_IMMUTABLE or PendingIntent.FLAG_UPDATE_CURRENT
    val notification = Notification.Builder(context, CHANNEL)
      .setSmallIcon(android.R.drawable.stat_sys_download_done)
      .setContentTitle(name)
      .setContentText("Download complete")
      .setContentIntent(PendingIntent.getActivity(context, name.hashCode(), view, flags))
      .setAutoCancel(true)
      .build()
    manager.notify(name, 0, notification)
  }

  // Before version 10 the folder is one like any other, for whoever has the permission.

  @Suppress("DEPRECATION")
  private fun fileOf(name: String) =
    File(Environment.getExternalStoragePublicDirectory(Environment.DIRECTORY_DOWNLOADS), name)

  private fun scan(file: File, promise: Promise) =
    MediaScannerConnection.scanFile(context, arrayOf(file.path), arrayOf(PDF)) { _, address ->
      promise.resolve(address?.toString())
    }
}
