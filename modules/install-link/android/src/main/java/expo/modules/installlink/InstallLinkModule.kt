package expo.modules.installlink

import android.content.ContextWrapper
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import io.branch.referral.Branch

/**
 * Asks the attribution service for the short link that was followed before the installation. It hears of no link that
 * opens the app: those hold password tokens and name illnesses.
 */
class InstallLinkModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("InstallLink")
    Events("found")

    AsyncFunction("search") {
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      // Given the application itself, the kit would follow its activities, and send the link that opened each.
      Branch.getAutoInstance(ContextWrapper(context))
      Branch.sessionBuilder(null)
        .ignoreIntent(true)
        .withCallback(Branch.BranchReferralInitListener { link, _ ->
          if (link != null && link.optBoolean("+clicked_branch_link")) {
            val fields = link.keys().asSequence().toList()
            sendEvent("found", mapOf("uri" to link.optString("~referring_link"), "fields" to fields))
          }
        })
        .init()
    }.runOnQueue(Queues.MAIN)
  }
}
