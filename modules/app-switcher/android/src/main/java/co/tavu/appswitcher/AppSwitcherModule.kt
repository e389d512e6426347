package co.tavu.appswitcher

import android.os.Build
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/**
 * Keeps pictures of the app out of the phone's list of open apps. Before Android 13 that is only
 * possible where screenshots are prevented as well.
 */
class AppSwitcherModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("AppSwitcher")

    OnActivityEntersForeground {
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) {
        appContext.currentActivity?.setRecentsScreenshotEnabled(false)
      }
    }
  }
}
