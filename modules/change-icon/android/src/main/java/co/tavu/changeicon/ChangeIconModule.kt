package co.tavu.changeicon

import android.content.ComponentName
import android.content.pm.PackageManager
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The manifest has an entry for each icon, whose name is this and the icon's own. */
private const val ENTRY = ".MainActivity"

/** The launcher shows the entries that are enabled. */
class ChangeIconModule : Module() {
  private val context
    get() = requireNotNull(appContext.reactContext)

  private fun findEntries(flags: Int = 0): List<String> {
    val application =
      context.packageManager.getPackageInfo(
        context.packageName,
        PackageManager.GET_ACTIVITIES or flags,
      )
    return application.activities
      .orEmpty()
      .filter { it.targetActivity != null && ENTRY in it.name }
      .map { it.name }
  }

  private fun setState(entry: String, state: Int) {
    context.packageManager.setComponentEnabledSetting(
      ComponentName(context, entry),
      state,
      PackageManager.DONT_KILL_APP,
    )
  }

  override fun definition() = ModuleDefinition {
    Name("ChangeIcon")

    Function("getIcon") { findEntries().first().substringAfter(ENTRY) }

    AsyncFunction("changeIcon") { name: String ->
      val (wanted, others) =
        findEntries(PackageManager.MATCH_DISABLED_COMPONENTS).partition { it.endsWith(ENTRY + name) }
      require(wanted.isNotEmpty()) { "There is no icon $name" }
      // The wanted one comes first: without any entry the app can't be opened.
      wanted.forEach { setState(it, PackageManager.COMPONENT_ENABLED_STATE_ENABLED) }
      others.forEach { setState(it, PackageManager.COMPONENT_ENABLED_STATE_DISABLED) }
    }
  }
}
