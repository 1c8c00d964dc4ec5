import ExpoModulesCore
import WebKit

/// What pages from the web keep on the phone. The web view answers on the main thread only.
public class WebsiteDataModule: Module {
  public func definition() -> ModuleDefinition {
    Name("WebsiteData")

    AsyncFunction("clear") { (promise: Promise) in
      // Pictures bring cookies too, which the web view doesn't know of.
      HTTPCookieStorage.shared.removeCookies(since: .distantPast)
      removeData(WKWebsiteDataStore.allWebsiteDataTypes(), promise)
    }.runOnQueue(.main)

    AsyncFunction("clearCookies") { (promise: Promise) in
      removeData([WKWebsiteDataTypeCookies], promise)
    }.runOnQueue(.main)
  }
}

private func removeData(_ types: Set<String>, _ promise: Promise) {
  WKWebsiteDataStore.default().removeData(ofTypes: types, modifiedSince: .distantPast) {
    promise.resolve()
  }
}
