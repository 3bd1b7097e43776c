package expo.modules.ongoingcall

import android.app.Notification
import android.app.NotificationChannel
import android.app.NotificationManager
import android.app.PendingIntent
import android.app.Service
import android.content.Intent
import android.content.pm.ServiceInfo
import android.os.Build
import android.os.IBinder

internal const val NOTICE = "notice"
private const val CHANNEL = "ongoing-call"
private const val ID = 1

/** Android silences the microphone of an app that is left, and soon freezes the app, unless it shows such a service. */
class CallService : Service() {
  override fun onBind(intent: Intent?): IBinder? = null

  override fun onStartCommand(intent: Intent?, flags: Int, startId: Int): Int {
    try {
      show(notificationOf(intent?.getStringExtra(NOTICE).orEmpty()))
    } catch (_: Exception) {
      // The call itself goes on, for as long as the app is in front.
      stopSelf()
    }
    return START_NOT_STICKY
  }

  private fun show(notification: Notification) {
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.R) startForeground(ID, notification)
    else startForeground(ID, notification, ServiceInfo.FOREGROUND_SERVICE_TYPE_MICROPHONE)
  }

  /** Leads back to the call. */
  private fun notificationOf(notice: String): Notification {
    val channel = NotificationChannel(CHANNEL, notice, NotificationManager.IMPORTANCE_LOW)
    getSystemService(NotificationManager::class.java).createNotificationChannel(channel)
    val app = packageManager.getLaunchIntentForPackage(packageName)
    return Notification.Builder(this, CHANNEL)
      .setSmallIcon(android.R.drawable.stat_sys_phone_call)
      .setContentTitle(notice)
      .setContentIntent(app?.let { PendingIntent.getActivity(this, 0, it, PendingIntent.FLAG_IMMUTABLE) })
      .setOngoing(true)
      .build()
  }
}
