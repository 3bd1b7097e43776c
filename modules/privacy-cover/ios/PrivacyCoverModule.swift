import ExpoModulesCore
import UIKit

public class PrivacyCoverModule: Module {
  private let cover = Cover()

  public func definition() -> ModuleDefinition {
    Name("PrivacyCover")
    Events("appClosedByUser")

    OnCreate {
      self.onMain { [weak self] cover in
        cover.onLeft = { self?.sendEvent("appClosedByUser") }
        cover.watch()
      }
    }
    OnDestroy { self.onMain { $0.setEnabled(false) } }

    Function("setEnabled") { (enabled: Bool) in self.onMain { $0.setEnabled(enabled) } }
    Function("hide") { self.onMain { $0.hide() } }
    Function("setAlertsHidden") { (hidden: Bool) in self.onMain { $0.setAlertsHidden(hidden) } }
  }

  private func onMain(_ work: @escaping (Cover) -> Void) {
    DispatchQueue.main.async { [cover] in work(cover) }
  }
}

/// Used on the main thread only.
private final class Cover: NSObject {
  var onLeft: (() -> Void)?
  private var isEnabled = false
  private var waitsForLock = false
  private var window: UIWindow?
  private var hiddenAlerts: [UIWindow] = []

  private var scene: UIWindowScene? {
    UIApplication.shared.connectedScenes.compactMap { $0 as? UIWindowScene }.first
  }

  func watch() {
    let center = NotificationCenter.default
    // The app switcher shows an app that is only inactive.
    center.addObserver(self, selector: #selector(show), name: UIApplication.willResignActiveNotification, object: nil)
    center.addObserver(self, selector: #selector(didLeave), name: UIApplication.didEnterBackgroundNotification, object: nil)
    center.addObserver(self, selector: #selector(didReturn), name: UIApplication.didBecomeActiveNotification, object: nil)
  }

  func setEnabled(_ enabled: Bool) {
    isEnabled = enabled
    if !enabled { hide() }
  }

  func hide() {
    waitsForLock = false
    if UIApplication.shared.applicationState == .active { remove() }
  }

  func setAlertsHidden(_ hidden: Bool) {
    hiddenAlerts.forEach { $0.isHidden = false }
    let windows = hidden ? scene?.windows ?? [] : []
    hiddenAlerts = windows.filter {
      !$0.isHidden && $0.windowLevel > .normal && $0.rootViewController?.presentedViewController is UIAlertController
    }
    hiddenAlerts.forEach { $0.isHidden = true }
  }

  // A window of its own lies above sheets, alerts and the support messenger too.
  @objc private func show() {
    guard isEnabled, window == nil, let scene else { return }
    let cover = UIWindow(windowScene: scene)
    cover.windowLevel = .alert + 100
    cover.rootViewController = UIViewController()
    cover.backgroundColor = .white
    cover.isHidden = false
    window = cover
  }

  @objc private func didLeave() {
    guard isEnabled else { return }
    show()
    waitsForLock = true
    onLeft?()
  }

  @objc private func didReturn() {
    if !waitsForLock { remove() }
  }

  private func remove() {
    window?.isHidden = true
    window = nil
  }
}
