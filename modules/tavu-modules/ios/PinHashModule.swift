import ExpoModulesCore

public class PinHashModule: Module {
  public func definition() -> ModuleDefinition {
    Name("PinHash")

    AsyncFunction("matches") { (pin: String, hash: String) -> Bool in
      bcryptMatches(pin, hash)
    }
  }
}
