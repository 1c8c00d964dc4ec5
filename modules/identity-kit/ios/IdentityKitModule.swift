import ExpoModulesCore
import SocureDocV

private let unknownError = 7107

/// Has the user photograph a document, on the kit's own pages.
public class IdentityKitModule: Module {
  private let kit = SocureDocVHelper()

  public func definition() -> ModuleDefinition {
    Name("IdentityKit")

    AsyncFunction("captureDocuments") { (key: String, promise: Promise) in
      guard let page = self.appContext?.utilities?.currentViewController() else {
        promise.resolve(["statusCode": unknownError])
        return
      }
      self.kit.launch(key, presentingViewController: page, config: nil, completionBlock: { result in
        switch result {
        case .success(let answer):
          promise.resolve(idOrReason(answer.dictionary))
        case .failure(let answer):
          promise.resolve(idOrReason(answer.dictionary))
        }
      })
    }.runOnQueue(.main)
  }
}

/// The answer also holds the photos, and what stands on the document: they go no further.
private func idOrReason(_ answer: Any?) -> [String: Any] {
  let fields = answer as? [String: Any] ?? [:]
  if let id = fields["docUUID"] as? String {
    return ["docUUID": id]
  }
  let code = fields["statusCode"].flatMap { Int("\($0)") }
  return ["statusCode": code ?? unknownError]
}
