package expo.modules.formermember

import android.app.ActivityManager
import android.content.Context
import android.content.Intent
import android.webkit.CookieManager
import android.webkit.WebStorage
import android.webkit.WebView
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What a sign-out can only end in native code. */
class FormerMemberModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("FormerMember")

    AsyncFunction("forget") {
      closePages()
      forgetWebPages()
    }.runOnQueue(Queues.MAIN)
  }

  /** The card sheet, the share sheet and the like are activities above ours, which end once it is on top again. */
  private fun closePages() {
    val activity = appContext.currentActivity ?: return
    val manager = activity.getSystemService(Context.ACTIVITY_SERVICE) as ActivityManager
    val task = manager.appTasks.map { it.taskInfo }.find { it.id == activity.taskId }
    val top = task?.topActivity ?: return
    // Also when the app is away. Android then leaves the other app in front, and changes only what lies in ours.
    if (top.className == activity.javaClass.name) return
    val onTop = Intent.FLAG_ACTIVITY_CLEAR_TOP or Intent.FLAG_ACTIVITY_SINGLE_TOP
    activity.startActivity(Intent(activity, activity.javaClass).addFlags(onTop))
  }

  /** The app's own requests and the storefront's checkout share one jar of cookies. */
  private fun forgetWebPages() {
    if (WebView.getCurrentWebViewPackage() == null) return
    CookieManager.getInstance().removeAllCookies(null)
    WebStorage.getInstance().deleteAllData()
    WebView(appContext.reactContext ?: throw Exceptions.ReactContextLost()).apply {
      clearCache(true)
      destroy()
    }
  }
}
