package co.tavu.modules

import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class InstalledAppsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("InstalledApps")

    AsyncFunction("getPackageNames") {
      val packages = appContext.reactContext?.packageManager?.getInstalledPackages(0).orEmpty()
      packages.map { it.packageName }
    }
  }
}
