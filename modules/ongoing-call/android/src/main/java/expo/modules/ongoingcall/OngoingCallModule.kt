package expo.modules.ongoingcall

import android.content.Context
import android.content.Intent
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class OngoingCallModule : Module() {
  private val context: Context?
    get() = appContext.reactContext

  override fun definition() = ModuleDefinition {
    Name("OngoingCall")
    Function("begin") { notice: String -> begin(notice) }
    Function("end") { end() }
    OnDestroy { end() }
  }

  /** The app must be in front. */
  private fun begin(notice: String) {
    context?.startService(Intent(context, CallService::class.java).putExtra(NOTICE, notice))
  }

  private fun end() {
    context?.stopService(Intent(context, CallService::class.java))
  }
}
