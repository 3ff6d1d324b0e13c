import ExpoModulesCore
import QuickLook

public final class PdfViewerModule: Module {
  public func definition() -> ModuleDefinition {
    Name("PdfViewer")

    AsyncFunction("openAsync") { (url: URL) in
      try MainActor.assumeIsolated {
        // The application's own key window may belong to a scene that isn't on screen.
        guard var screen = SceneGeometry.keyWindow()?.rootViewController else {
          throw Exceptions.AppContextLost()
        }
        while let next = screen.presentedViewController, !next.isBeingDismissed {
          screen = next
        }
        screen.present(PdfPreview(url), animated: true)
      }
    }
    .runOnQueue(.main)
  }
}

private final class PdfPreview: QLPreviewController, QLPreviewControllerDataSource {
  private let url: URL

  init(_ url: URL) {
    self.url = url
    super.init(nibName: nil, bundle: nil)
    dataSource = self
  }

  required init?(coder: NSCoder) {
    fatalError("No storyboard holds it.")
  }

  func numberOfPreviewItems(in controller: QLPreviewController) -> Int {
    return 1
  }

  func previewController(_ controller: QLPreviewController, previewItemAt index: Int) -> QLPreviewItem {
    return url as NSURL
  }
}
