package co.tavu.modules

import androidx.fragment.app.DialogFragment
import androidx.fragment.app.FragmentActivity
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class DialogsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("Dialogs")

    // React Native can open an alert, but not close it.
    AsyncFunction("close") {
      (appContext.currentActivity as? FragmentActivity)
        ?.supportFragmentManager
        ?.fragments
        ?.filterIsInstance<DialogFragment>()
        ?.forEach { it.dismissAllowingStateLoss() }
    }.runOnQueue(Queues.MAIN)
  }
}
