package co.tavu.modules

import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class SecretClipboardModule : Module() {
  private val clipboard by lazy { SecretClipboard(requireNotNull(appContext.reactContext)) }

  override fun definition() = ModuleDefinition {
    Name("SecretClipboard")

    OnCreate {
      clipboard.keepLaterCopies()
    }

    AsyncFunction("copy") { text: String, seconds: Double ->
      clipboard.copy(text, seconds)
    }

    AsyncFunction("forget") {
      clipboard.forget()
    }
  }
}
