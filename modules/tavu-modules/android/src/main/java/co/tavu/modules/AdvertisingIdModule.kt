package co.tavu.modules

import com.google.android.gms.ads.identifier.AdvertisingIdClient
import expo.modules.kotlin.functions.Coroutine
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import kotlinx.coroutines.Dispatchers
import kotlinx.coroutines.withContext

/** Reads the advertising id without blocking JavaScript, unlike the package `expo-tracking-transparency`. */
class AdvertisingIdModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("AdvertisingId")

    AsyncFunction("read") Coroutine { ->
      withContext(Dispatchers.IO) {
        AdvertisingIdClient.getAdvertisingIdInfo(requireNotNull(appContext.reactContext)).id
      }
    }
  }
}
