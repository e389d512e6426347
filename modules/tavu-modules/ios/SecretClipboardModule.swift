import ExpoModulesCore
import UniformTypeIdentifiers

public class SecretClipboardModule: Module {
  private var changeCount: Int?

  public func definition() -> ModuleDefinition {
    Name("SecretClipboard")

    AsyncFunction("copy") { (text: String, seconds: Double) in
      UIPasteboard.general.setItems(
        [[UTType.utf8PlainText.identifier: text]],
        options: [.localOnly: true, .expirationDate: Date(timeIntervalSinceNow: seconds)]
      )
      self.changeCount = UIPasteboard.general.changeCount
    }.runOnQueue(.main)

    // If something else has been copied since, the count has changed. Reading the clipboard instead would
    // prompt the user.
    AsyncFunction("forget") {
      if UIPasteboard.general.changeCount == self.changeCount {
        UIPasteboard.general.items = []
      }
    }.runOnQueue(.main)
  }
}
