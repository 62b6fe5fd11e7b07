package app.morsle.stories

import android.content.Intent
import android.graphics.Bitmap
import android.graphics.Canvas
import android.graphics.Color
import android.graphics.Picture
import android.net.Uri
import android.os.Build
import android.view.View
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File

private const val INSTAGRAM = "com.instagram.android"

/** The other half is `src/platform/share/stories.ts`. */
class StoriesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("Stories")

    AsyncFunction("capture") { viewTag: Int, quality: Double ->
      val view = appContext.findView<View>(viewTag)
        ?: throw Exceptions.ViewNotFound(View::class.java, viewTag)
      val file = File(appContext.cacheDirectory, "story.jpg")
      file.outputStream().use {
        pictureOf(view).compress(Bitmap.CompressFormat.JPEG, (quality * 100).toInt(), it)
      }
      Uri.fromFile(file).toString()
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("open") { sticker: String, background: String?, appId: String ->
      val picture = Uri.parse(sticker)
      val story = Intent("com.instagram.share.ADD_TO_STORY")
        .setPackage(INSTAGRAM)
        .setDataAndType(background?.let(Uri::parse), "image/jpeg")
        .addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION)
        .putExtra("interactive_asset_uri", picture)
        .putExtra("source_application", appId)
      val activity = appContext.throwingActivity
      // The flag counts for the background alone.
      activity.grantUriPermission(INSTAGRAM, picture, Intent.FLAG_GRANT_READ_URI_PERMISSION)
      activity.startActivity(story)
    }
  }
}

/** Photos may lie in the graphics memory, where a plain canvas can't read them. */
private fun pictureOf(view: View): Bitmap {
  if (Build.VERSION.SDK_INT < Build.VERSION_CODES.P) {
    val bitmap = Bitmap.createBitmap(view.width, view.height, Bitmap.Config.ARGB_8888)
    draw(view, Canvas(bitmap))
    return bitmap
  }
  val picture = Picture()
  draw(view, picture.beginRecording(view.width, view.height))
  picture.endRecording()
  return Bitmap.createBitmap(picture)
}

private fun draw(view: View, canvas: Canvas) {
  // What a view leaves transparent would be black.
  canvas.drawColor(Color.WHITE)
  view.draw(canvas)
}
