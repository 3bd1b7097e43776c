import ExpoModulesCore
import UIKit

/// What of a phone can be measured with a ruler.
public class PhoneSizesModule: Module {
  public func definition() -> ModuleDefinition {
    Name("PhoneSizes")

    // Of the glass itself. The usual scale stays the same when the member lets everything be drawn larger.
    Function("readPixelsPerPoint") { Double(UIScreen.main.nativeScale) }
  }
}
