package co.tavu.modules

import expo.modules.kotlin.functions.Coroutine
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import kotlinx.coroutines.Dispatchers
import kotlinx.coroutines.withContext

class InstalledAppsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("InstalledApps")

    // By default, this would run on the thread that all modules share, and delay the requests of the app.
    AsyncFunction("getPackageNames") Coroutine { ->
      withContext(Dispatchers.IO) {
        val packages = appContext.reactContext?.packageManager?.getInstalledPackages(0).orEmpty()
        packages.map { it.packageName }
      }
    }
  }
}
