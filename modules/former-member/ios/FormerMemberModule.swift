import ExpoModulesCore
import PhotosUI
import UIKit
import WebKit

/// What a sign-out can only end in native code.
public class FormerMemberModule: Module {
  public func definition() -> ModuleDefinition {
    Name("FormerMember")

    AsyncFunction("forget") { (promise: Promise) in
      self.closePages()
      HTTPCookieStorage.shared.removeCookies(since: .distantPast)
      // The storefront's checkout keeps its visitor here, and shares nothing with the jar above.
      let everything = WKWebsiteDataStore.allWebsiteDataTypes()
      WKWebsiteDataStore.default().removeData(ofTypes: everything, modifiedSince: .distantPast) {
        promise.resolve()
      }
    }.runOnQueue(.main)
  }

  /// The card sheet, the share sheet and the like lie above the app's own pages.
  private func closePages() {
    let windows = UIApplication.shared.connectedScenes.compactMap { $0 as? UIWindowScene }.flatMap { $0.windows }
    // An alert has a window of its own, and may be one that nobody can cancel.
    for window in windows where window.windowLevel == .normal {
      var page = window.rootViewController
      while let next = page?.presentedViewController, mayStay(next) { page = next }
      if page?.presentedViewController != nil { page?.dismiss(animated: false) }
    }
  }

  /// React Native closes its own pages. A picker shows only the phone's files, and its kit would wait for ever.
  private func mayStay(_ page: UIViewController) -> Bool {
    let name = NSStringFromClass(type(of: page))
    return name.hasPrefix("RNS") || name.hasPrefix("RCT") || page is UIImagePickerController
      || page is PHPickerViewController || page is UIDocumentPickerViewController
  }
}
