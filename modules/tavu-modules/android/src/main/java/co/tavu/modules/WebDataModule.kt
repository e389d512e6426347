package co.tavu.modules

import android.webkit.CookieManager
import android.webkit.WebStorage
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File

class WebDataModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebData")

    AsyncFunction("clear") {
      CookieManager.getInstance().removeAllCookies(null)
      CookieManager.getInstance().flush()
      WebStorage.getInstance().deleteAllData()
      // Delete React Native's cached responses, but not the cache's journal, because that file is open.
      File(appContext.cacheDirectory, "http-cache")
        .listFiles { file -> !file.name.startsWith("journal") }
        .orEmpty()
        .forEach { it.delete() }
    }.runOnQueue(Queues.MAIN)
  }
}
