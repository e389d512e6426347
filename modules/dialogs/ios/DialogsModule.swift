import ExpoModulesCore
import UIKit

public class DialogsModule: Module {
  public func definition() -> ModuleDefinition {
    Name("Dialogs")

    // React Native shows alerts and the sheet for sharing, but has no way to close them.
    AsyncFunction("close") {
      UIApplication.shared.connectedScenes
        .compactMap { $0 as? UIWindowScene }
        .flatMap { $0.windows }
        .forEach(self.closeDialog)
    }.runOnQueue(.main)
  }

  private func closeDialog(in window: UIWindow) {
    var shown = window.rootViewController?.presentedViewController
    while let other = shown, !(other is UIAlertController || other is UIActivityViewController) {
      shown = other.presentedViewController
    }
    shown?.presentingViewController?.dismiss(animated: false)
    // Each alert has a window of its own, which would go on taking all touches.
    if shown is UIAlertController && window.windowLevel.rawValue > UIWindow.Level.alert.rawValue {
      window.isHidden = true
    }
  }
}
