import BranchSDK
import ExpoModulesCore

/// Asks the attribution service for the short link that was followed before the installation. It hears of no link that
/// opens the app: those hold password tokens and name illnesses.
public class InstallLinkModule: Module {
  public func definition() -> ModuleDefinition {
    Name("InstallLink")
    Events("found")

    AsyncFunction("search") {
      // The launch options would name the link that opened the app.
      Branch.getInstance().initSession(launchOptions: nil, andRegisterDeepLinkHandler: { [weak self] link, _ in
        guard let link, link["+clicked_branch_link"] as? Bool == true else { return }
        let fields = link.keys.compactMap { $0 as? String }
        self?.sendEvent("found", ["uri": link["~referring_link"] as? String, "fields": fields])
      })
    }.runOnQueue(.main)
  }
}
