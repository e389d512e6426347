import ExpoModulesCore
import UIKit

private var style = UIStatusBarStyle.darkContent

/** Holds the whole app. iOS asks it for the colour, and ignores what React Native sets. */
class AppViewController: UIViewController {
  override var preferredStatusBarStyle: UIStatusBarStyle { style }
  // The package for screens would have the open one asked instead.
  override var childForStatusBarStyle: UIViewController? { nil }
}

public final class StatusBarHandler: ExpoReactDelegateHandler {
  public override func createRootViewController() -> UIViewController? {
    AppViewController()
  }
}

public class StatusBarModule: Module {
  public func definition() -> ModuleDefinition {
    Name("StatusBar")

    AsyncFunction("setContent") { (colour: String) in
      style = colour == "light" ? .lightContent : .darkContent
      let windows = UIApplication.shared.connectedScenes
        .compactMap { $0 as? UIWindowScene }
        .flatMap { $0.windows }
      UIView.animate(withDuration: 0.3) {
        windows.forEach { $0.rootViewController?.setNeedsStatusBarAppearanceUpdate() }
      }
    }.runOnQueue(.main)
  }
}
