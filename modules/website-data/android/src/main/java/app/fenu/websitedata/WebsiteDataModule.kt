package app.fenu.websitedata

import android.webkit.CookieManager
import android.webkit.WebStorage
import android.webkit.WebView
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What pages from the web keep on the phone. The web view answers on the main thread only. */
class WebsiteDataModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebsiteData")

    AsyncFunction("clear") { promise: Promise ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      WebStorage.getInstance().deleteAllData()
      // The cache belongs to all web views, but only one of them can empty it.
      WebView(context).apply {
        clearCache(true)
        destroy()
      }
      clearCookies(promise)
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("clearCookies") { promise: Promise ->
      clearCookies(promise)
    }.runOnQueue(Queues.MAIN)
  }

  private fun clearCookies(promise: Promise) {
    val cookies = CookieManager.getInstance()
    cookies.removeAllCookies {
      cookies.flush()
      promise.resolve()
    }
  }
}
