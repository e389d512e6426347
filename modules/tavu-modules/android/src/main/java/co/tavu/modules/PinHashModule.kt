package co.tavu.modules

import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import org.mindrot.jbcrypt.BCrypt

class PinHashModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("PinHash")

    AsyncFunction("matches") { pin: String, hash: String -> BCrypt.checkpw(pin, hash) }
  }
}
