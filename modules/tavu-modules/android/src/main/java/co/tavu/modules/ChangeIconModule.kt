package co.tavu.modules

import android.content.ComponentName
import android.content.pm.PackageManager
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The manifest has an entry for each icon. Its name is this prefix, followed by the icon's name. */
private const val ENTRY_PREFIX = ".MainActivity"

/** Changes the app's icon by enabling its entry in the manifest, and disabling the others. */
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
      .filter { it.targetActivity != null && ENTRY_PREFIX in it.name }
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

    Function("getIcon") { findEntries().first().substringAfter(ENTRY_PREFIX) }

    AsyncFunction("changeIcon") { name: String ->
      val (selected, others) =
        findEntries(PackageManager.MATCH_DISABLED_COMPONENTS).partition { it.endsWith(ENTRY_PREFIX + name) }
      require(selected.isNotEmpty()) { "There is no icon $name" }
      // Enable the new entry first, because the app can't be opened without any.
      selected.forEach { setState(it, PackageManager.COMPONENT_ENABLED_STATE_ENABLED) }
      others.forEach { setState(it, PackageManager.COMPONENT_ENABLED_STATE_DISABLED) }
    }
  }
}
