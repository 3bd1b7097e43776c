package expo.modules.privacycover

import android.app.Activity
import android.app.Application
import android.graphics.Color
import android.os.Build
import android.os.Bundle
import android.os.Handler
import android.os.Looper
import android.view.View
import android.view.ViewGroup
import android.view.WindowManager.LayoutParams.FLAG_SECURE
import androidx.lifecycle.DefaultLifecycleObserver
import androidx.lifecycle.LifecycleOwner
import androidx.lifecycle.ProcessLifecycleOwner
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** React Native mounts nothing while the activity is paused: the lock needs a moment after the return. */
private const val MOUNTING_MS = 100L

class PrivacyCoverModule : Module() {
  private val main = Handler(Looper.getMainLooper())

  // These are used on the main thread only.
  private var isEnabled = false
  private var isInFront = true
  private var waitsForLock = false
  private var cover: View? = null

  // The process stops only when none of the app's activities shows, so our own second activities don't lock it.
  private val departures = object : DefaultLifecycleObserver {
    override fun onStop(owner: LifecycleOwner) {
      if (!isEnabled) return
      showCover()
      waitsForLock = true
      sendEvent("appClosedByUser")
    }
  }

  // The lock lies in our own activity. A pressed notification can open another one above it.
  private val arrivals = object : Application.ActivityLifecycleCallbacks {
    override fun onActivityResumed(activity: Activity) {
      if (isEnabled) sendEvent("activityOpened", mapOf("name" to activity.javaClass.name))
    }

    override fun onActivityCreated(activity: Activity, state: Bundle?) {}
    override fun onActivityStarted(activity: Activity) {}
    override fun onActivityPaused(activity: Activity) {}
    override fun onActivityStopped(activity: Activity) {}
    override fun onActivitySaveInstanceState(activity: Activity, state: Bundle) {}
    override fun onActivityDestroyed(activity: Activity) {}
  }

  private val application by lazy { appContext.reactContext?.applicationContext as? Application }

  override fun definition() = ModuleDefinition {
    Name("PrivacyCover")
    Events("appClosedByUser", "activityOpened")

    OnCreate {
      application?.registerActivityLifecycleCallbacks(arrivals)
      onMain { ProcessLifecycleOwner.get().lifecycle.addObserver(departures) }
    }
    OnDestroy {
      application?.unregisterActivityLifecycleCallbacks(arrivals)
      onMain {
        ProcessLifecycleOwner.get().lifecycle.removeObserver(departures)
        removeCover()
      }
    }

    OnActivityEntersBackground { onMain { isInFront = false } }
    OnActivityEntersForeground {
      onMain {
        isInFront = true
        shieldRecents()
        removeCoverSoon()
      }
    }

    Function("setEnabled") { enabled: Boolean ->
      onMain {
        isEnabled = enabled
        shieldRecents()
        if (!enabled) hide()
      }
    }
    Function("hide") { onMain { hide() } }
    // Here an alert lies below the lock, which opens later.
    Function("setAlertsHidden") { _: Boolean -> }
  }

  private fun onMain(work: () -> Unit) {
    main.post { work() }
  }

  /** Before Android 13, only the flag that also forbids screenshots keeps the app out of the list of recent ones. */
  private fun shieldRecents() {
    val activity = appContext.currentActivity ?: return
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) {
      activity.setRecentsScreenshotEnabled(!isEnabled)
    } else {
      activity.window.setFlags(if (isEnabled) FLAG_SECURE else 0, FLAG_SECURE)
    }
  }

  private fun showCover() {
    val root = appContext.currentActivity?.window?.decorView as? ViewGroup ?: return
    removeCover()
    val view = View(root.context)
    view.setBackgroundColor(Color.WHITE)
    view.isClickable = true
    root.addView(view, ViewGroup.LayoutParams.MATCH_PARENT, ViewGroup.LayoutParams.MATCH_PARENT)
    cover = view
  }

  private fun hide() {
    waitsForLock = false
    removeCoverSoon()
  }

  private fun removeCoverSoon() {
    main.postDelayed({ if (isInFront && !waitsForLock) removeCover() }, MOUNTING_MS)
  }

  private fun removeCover() {
    (cover?.parent as? ViewGroup)?.removeView(cover)
    cover = null
  }
}
