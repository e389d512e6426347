import ExpoModulesCore
import UIKit

public class DialogsModule: Module {
  public func definition() -> ModuleDefinition {
    Name("Dialogs")

    // React Native can open alerts and the sheet for sharing, but not close them.
    AsyncFunction("close") {
      UIApplication.shared.connectedScenes
        .compactMap { $0 as? UIWindowScene }
        .flatMap { $0.windows }
        .forEach(self.closeDialog)
    }.runOnQueue(.main)
  }

  private func closeDialog(in window: UIWindow) {
    var dialog = window.rootViewController?.presentedViewController
    while let next = dialog, !(next is UIAlertController || next is UIActivityViewController) {
      dialog = next.presentedViewController
    }
    dialog?.presentingViewController?.dismiss(animated: false)
    // Each alert has a window of its own, which would otherwise still receive all touches.
    if dialog is UIAlertController && window.windowLevel.rawValue > UIWindow.Level.alert.rawValue {
      window.isHidden = true
    }
  }
}
