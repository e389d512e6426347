package co.tavu.modules

import expo.modules.kotlin.functions.Coroutine
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import kotlinx.coroutines.Dispatchers
import kotlinx.coroutines.withContext
import org.mindrot.jbcrypt.BCrypt

class PinHashModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("PinHash")

    // By default, this would run on the thread that all modules share, and delay the requests of the app.
    AsyncFunction("matches") Coroutine { pin: String, hash: String ->
      withContext(Dispatchers.Default) { BCrypt.checkpw(pin, hash) }
    }
  }
}
