package app.fenu.identitykit

import android.content.Context
import android.content.Intent
import com.socure.docv.capturesdk.api.SocureDocVHelper
import com.socure.docv.capturesdk.common.utils.ResultListener
import com.socure.docv.capturesdk.common.utils.ScanError
import com.socure.docv.capturesdk.common.utils.ScannedData
import expo.modules.kotlin.activityresult.AppContextActivityResultContract
import expo.modules.kotlin.activityresult.AppContextActivityResultLauncher
import expo.modules.kotlin.functions.Coroutine
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import kotlin.coroutines.resume
import kotlinx.coroutines.suspendCancellableCoroutine

private const val CANCELED_BY_USER = 7104
private const val UNKNOWN_ERROR = 7107

/** Has the user photograph a document, on the kit's own pages. */
class IdentityKitModule : Module() {
  private lateinit var capture: AppContextActivityResultLauncher<String, Intent?>

  override fun definition() = ModuleDefinition {
    Name("IdentityKit")

    RegisterActivityContracts {
      capture = registerForActivityResult(CaptureContract())
    }

    AsyncFunction("captureDocuments") Coroutine { key: String ->
      // Whoever goes back from the first page leaves no answer.
      val answer = capture.launch(key)
      if (answer == null) mapOf("statusCode" to CANCELED_BY_USER) else idOrReason(answer)
    }
  }

  private inner class CaptureContract : AppContextActivityResultContract<String, Intent?> {
    override fun createIntent(context: Context, input: String): Intent =
      SocureDocVHelper.getIntent(appContext.throwingActivity, input, null)

    override fun parseResult(input: String, resultCode: Int, intent: Intent?): Intent? = intent
  }
}

/** The answer also holds the photos, and what stands on the document: they go no further. */
private suspend fun idOrReason(answer: Intent): Map<String, Any?> = suspendCancellableCoroutine { waiting ->
  fun finish(result: Map<String, Any?>) {
    if (waiting.isActive) waiting.resume(result)
  }
  SocureDocVHelper.getResult(
    answer,
    object : ResultListener {
      override fun onSuccess(scannedData: ScannedData) {
        finish(mapOf("docUUID" to scannedData.docUUID))
      }

      override fun onError(scanError: ScanError) {
        finish(mapOf("statusCode" to (scanError.statusCode.toString().toIntOrNull() ?: UNKNOWN_ERROR)))
      }
    }
  )
}
