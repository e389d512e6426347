import ExpoModulesCore
import UIKit

private var style = UIStatusBarStyle.darkContent

/** The app's root view controller. It determines the style of the status bar. */
class AppViewController: UIViewController {
  override var preferredStatusBarStyle: UIStatusBarStyle { style }
  // Otherwise the package `react-native-screens` would make iOS read the style from the current screen.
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
