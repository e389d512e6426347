package co.tavu.modules

import android.view.WindowManager.LayoutParams.FLAG_SECURE
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/**
 * Blocks screenshots. Replaces `expo-screen-capture`, which detects screenshots even if nobody listens: since
 * Android 14, the system tells the user about that after each screenshot.
 */
class ScreenPrivacyModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("ScreenPrivacy")

    AsyncFunction("blockScreenshots") { isBlocked: Boolean ->
      appContext.throwingActivity.window.setFlags(if (isBlocked) FLAG_SECURE else 0, FLAG_SECURE)
    }.runOnQueue(Queues.MAIN)
  }
}
