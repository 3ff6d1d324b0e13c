package suite.pdfviewer

import android.content.Intent
import android.net.Uri
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class PdfViewerModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("PdfViewer")

    AsyncFunction("openAsync") { uri: Uri ->
      val intent = Intent(Intent.ACTION_VIEW)
        .setDataAndType(uri, "application/pdf")
        .addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION)
      appContext.throwingActivity.startActivity(intent)
    }
  }
}
