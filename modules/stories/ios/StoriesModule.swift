import ExpoModulesCore
import UIKit

/** Called by `src/platform/share/stories.ts`. */
public class StoriesModule: Module {
  public func definition() -> ModuleDefinition {
    Name("Stories")

    AsyncFunction("capture") { (viewTag: Int, quality: Double) -> String in
      guard let view = self.appContext?.findView(withTag: viewTag, ofType: UIView.self) else {
        throw Exception(name: "ViewNotFound", description: "There is no view \(viewTag)")
      }
      var isDrawn = false
      let renderer = UIGraphicsImageRenderer(bounds: view.bounds)
      let picture = renderer.jpegData(withCompressionQuality: CGFloat(quality)) { context in
        // What a view leaves transparent would be black.
        UIColor.white.setFill()
        context.fill(view.bounds)
        isDrawn = view.drawHierarchy(in: view.bounds, afterScreenUpdates: true)
      }
      if !isDrawn {
        throw Exception(name: "ViewNotDrawn", description: "View \(viewTag) can't be drawn")
      }
      let file = FileManager.default.temporaryDirectory.appendingPathComponent("story.jpg")
      try picture.write(to: file)
      return file.absoluteString
    }
    .runOnQueue(.main)

    // Instagram finds the pictures in the clipboard, which forgets them after five minutes.
    AsyncFunction("open") { (sticker: String, background: String?, appId: String) in
      var pictures: [String: Any] = [:]
      if let data = Data(base64Encoded: sticker) {
        pictures["com.instagram.sharedSticker.stickerImage"] = data
      }
      if let background, let data = Data(base64Encoded: background) {
        pictures["com.instagram.sharedSticker.backgroundImage"] = data
      }
      let expires = Date().addingTimeInterval(5 * 60)
      UIPasteboard.general.setItems([pictures], options: [.expirationDate: expires])

      if let story = URL(string: "instagram-stories://share?source_application=\(appId)") {
        UIApplication.shared.open(story)
      }
    }
    .runOnQueue(.main)
  }
}
