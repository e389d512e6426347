package co.tavu.modules

import android.os.Build
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/**
 * Hides the app's content in the phone's list of open apps. Does nothing before Android 13,
 * where only blocking screenshots hides the content.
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
