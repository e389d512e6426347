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

    // The count tells whether something else was copied since. To read that, the phone would first
    // ask the person.
    AsyncFunction("forget") {
      if UIPasteboard.general.changeCount == self.changeCount {
        UIPasteboard.general.items = []
      }
    }.runOnQueue(.main)
  }
}
