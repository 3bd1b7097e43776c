package expo.modules.steprecorder

import android.annotation.SuppressLint
import android.app.AlarmManager
import android.content.Context
import android.hardware.Sensor
import android.hardware.SensorManager
import android.os.Build
import androidx.work.Constraints
import androidx.work.ExistingPeriodicWorkPolicy
import androidx.work.NetworkType
import androidx.work.PeriodicWorkRequest
import androidx.work.WorkManager
import androidx.work.Worker
import androidx.work.WorkerParameters
import com.google.android.gms.common.ConnectionResult
import com.google.android.gms.common.GoogleApiAvailability
import com.google.android.gms.fitness.FitnessLocal
import com.google.android.gms.fitness.LocalRecordingClient
import com.google.android.gms.fitness.data.LocalDataType
import com.google.android.gms.fitness.data.LocalField
import com.google.android.gms.fitness.request.LocalDataReadRequest
import com.google.android.gms.tasks.Task
import com.google.android.gms.tasks.Tasks
import java.net.HttpURLConnection
import java.net.URL
import java.time.LocalDate
import java.time.LocalDateTime
import java.time.ZoneId
import java.util.concurrent.TimeUnit

private const val JOB = "step-recorder"
/** The same without a line: it can't report, but it keeps the days before the system forgets them. */
private const val OFFLINE_JOB = "step-recorder-offline"
/** A Sunday is kept from 3:00 on, and must have been told by Monday 8:30, when the league closes its week. */
private const val HOURS_BETWEEN = 5L
private const val TIMEOUT_MS = 30_000
private const val TRIES = 3
/** Both jobs may be due at once. The second then finds nothing left to tell. */
private val turn = Any()

/**
 * Google Play services count while the app is closed, also after a reboot. They forget after ten days, so a job keeps
 * each finished day, and reports it once.
 */
// The app asks for the permission before it starts the service. Without it, the calls fail.
@SuppressLint("MissingPermission")
internal class StepRecorder(private val context: Context) {
  private val vault = Vault(context)
  private val steps get() = FitnessLocal.getLocalRecordingClient(context)
  private val jobs get() = WorkManager.getInstance(context)

  fun isSupported(): Boolean {
    val version = LocalRecordingClient.LOCAL_RECORDING_CLIENT_STEPS_MIN_VERSION_CODE
    val services = GoogleApiAvailability.getInstance().isGooglePlayServicesAvailable(context, version)
    val sensor = context.getSystemService(SensorManager::class.java).getDefaultSensor(Sensor.TYPE_STEP_COUNTER)
    return services == ConnectionResult.SUCCESS && sensor != null
  }

  fun mayNotifyOnTime(): Boolean =
    Build.VERSION.SDK_INT < Build.VERSION_CODES.S ||
      context.getSystemService(AlarmManager::class.java).canScheduleExactAlarms()

  /** Keeps what has been counted: a sign-out stops the service, so it is still the same member's. */
  fun configure(apiHost: String, token: String, startDate: LocalDate) {
    vault.change {
      it?.copy(apiHost = apiHost, token = token, startDate = startDate) ?: Recording(apiHost, token, startDate)
    }
  }

  /** Each start of the app runs the job at once, since the system may have put it off for days. */
  fun start(): Task<*> {
    val recording = vault.read() ?: return Tasks.forResult(null)
    val online = Constraints.Builder().setRequiredNetworkType(NetworkType.CONNECTED).build()
    val job = PeriodicWorkRequest.Builder(ReportingJob::class.java, HOURS_BETWEEN, TimeUnit.HOURS)
      .setConstraints(online)
      .build()
    jobs.enqueueUniquePeriodicWork(JOB, ExistingPeriodicWorkPolicy.CANCEL_AND_REENQUEUE, job)
    val offlineJob = PeriodicWorkRequest.Builder(ReportingJob::class.java, 1L, TimeUnit.DAYS).build()
    jobs.enqueueUniquePeriodicWork(OFFLINE_JOB, ExistingPeriodicWorkPolicy.KEEP, offlineJob)
    // A new subscription may forget what the former one has counted.
    return if (recording.since == null) subscribe() else Tasks.forResult(null)
  }

  /** Nobody is counted who has signed out meanwhile. */
  private fun subscribe(): Task<Void?> = steps.subscribe(LocalDataType.TYPE_STEP_COUNT_DELTA).onSuccessTask {
    val recording = vault.change { it?.copy(since = it.since ?: LocalDate.now()) }
    if (recording == null) unsubscribe() else Tasks.forResult(null)
  }

  private fun unsubscribe(): Task<Void?> = steps.unsubscribe(LocalDataType.TYPE_STEP_COUNT_DELTA)

  fun stop(): Task<*> {
    if (!vault.empty()) return Tasks.forResult(null)
    jobs.cancelUniqueWork(JOB)
    jobs.cancelUniqueWork(OFFLINE_JOB)
    return unsubscribe()
  }

  /** Null for what lies before the first day. */
  fun read(span: Span): Task<*> {
    val recording = vault.read()
    val since = recording?.since ?: return Tasks.forResult(null)
    val zone = ZoneId.systemDefault()
    if (span.to <= spanOf(since, zone).from) return Tasks.forResult(null)
    val past = span.copy(to = minOf(span.to, System.currentTimeMillis()))
    val (keptSteps, others) = partsOf(past, recording.days, zone)
    return others.fold(Tasks.forResult(keptSteps)) { sum, part ->
      sum.onSuccessTask { steps -> remember(part).onSuccessTask { Tasks.forResult(steps + it) } }
    }
  }

  private fun remember(span: Span): Task<Int> {
    val request = LocalDataReadRequest.Builder()
      .aggregate(LocalDataType.TYPE_STEP_COUNT_DELTA)
      .bucketByTime(1, TimeUnit.DAYS)
      .setTimeRange(span.from, span.to, TimeUnit.MILLISECONDS)
      .build()
    return steps.readData(request).onSuccessTask { answer ->
      val points = answer.buckets.flatMap { it.dataSets }.flatMap { it.dataPoints }
      Tasks.forResult(points.sumOf { it.getValue(LocalField.FIELD_STEPS).asInt() })
    }
  }

  /** Keeps and reports the finished days. Tells whether all have arrived. */
  fun report(): Boolean {
    val recording = vault.read() ?: return true
    // The subscription at the start may have failed. Then nothing has been counted yet.
    if (recording.since == null) Tasks.await(subscribe())
    val since = recording.since ?: return true
    val zone = ZoneId.systemDefault()
    val found = daysToKeep(maxOf(since, recording.startDate), recording.days.keys, LocalDateTime.now(zone))
      .associateWith { Tasks.await(remember(spanOf(it, zone))) }
    // Not a step since yesterday may mean that the system has dropped the subscription. Then nothing can be lost.
    val lately = Span(spanOf(LocalDate.now(zone).minusDays(1), zone).from, System.currentTimeMillis())
    if (Tasks.await(remember(lately)) == 0) Tasks.await(subscribe())

    /** The next member may have signed in meanwhile. */
    fun change(to: (Recording) -> Recording) =
      vault.change { if (it?.token == recording.token) to(it) else it }?.takeIf { it.token == recording.token }

    val kept = change { it.copy(days = it.days + found, unsent = it.unsent + found.keys) } ?: return true
    val unsent = kept.days.filterKeys { it in kept.unsent }
    if (unsent.isEmpty()) return true
    if (!send(kept, unsent)) return false
    change { it.copy(unsent = it.unsent - unsent.keys) }
    return true
  }

  private fun send(recording: Recording, days: Map<LocalDate, Int>): Boolean {
    val request = URL("${recording.apiHost}/gamification/walking_history").openConnection() as HttpURLConnection
    try {
      request.requestMethod = "PATCH"
      request.connectTimeout = TIMEOUT_MS
      request.readTimeout = TIMEOUT_MS
      // The token is for this host alone.
      request.instanceFollowRedirects = false
      request.setRequestProperty("Content-Type", "application/json")
      request.setRequestProperty("X-PLAYER-TOKEN", recording.token)
      request.doOutput = true
      request.outputStream.use { it.write(historyBody(days).toByteArray()) }
      return request.responseCode in 200..299
    } finally {
      request.disconnect()
    }
  }
}

internal class ReportingJob(context: Context, parameters: WorkerParameters) : Worker(context, parameters) {
  override fun doWork(): Result {
    val attempt = runCatching { synchronized(turn) { StepRecorder(applicationContext).report() } }
    val hasArrived = attempt.getOrDefault(false)
    // What is still unsent then waits for the next run.
    return if (hasArrived || runAttemptCount >= TRIES) Result.success() else Result.retry()
  }
}
