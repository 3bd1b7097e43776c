import ExpoModulesCore
import PassKit

public class WalletPassModule: Module {
  public func definition() -> ModuleDefinition {
    Name("WalletPass")

    AsyncFunction("canAddPasses") { PKAddPassesViewController.canAddPasses() }.runOnQueue(.main)

    AsyncFunction("addPass") { (file: URL) in
      let pass = try PKPass(data: Data(contentsOf: file))
      guard let sheet = PKAddPassesViewController(pass: pass),
        let front = self.appContext?.utilities?.currentViewController()
      else { throw Exception(name: "WalletUnavailable", description: "The wallet can't be opened") }
      front.present(sheet, animated: true)
    }.runOnQueue(.main)
  }
}
