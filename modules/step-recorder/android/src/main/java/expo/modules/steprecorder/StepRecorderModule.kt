package expo.modules.steprecorder

import com.google.android.gms.tasks.Task
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import expo.modules.kotlin.records.Field
import expo.modules.kotlin.records.Record
import java.time.LocalDate

internal class Configuration(
  @Field val apiHost: String,
  @Field val startDate: String,
  @Field val token: String,
) : Record

class StepRecorderModule : Module() {
  private val recorder by lazy {
    StepRecorder((appContext.reactContext ?: throw Exceptions.ReactContextLost()).applicationContext)
  }

  // These run one after the other, so a stop also undoes a start that was called just before.
  override fun definition() = ModuleDefinition {
    Name("StepRecorder")

    AsyncFunction("isSupported") { recorder.isSupported() }
    // Otherwise the end of a brisk walk is told minutes late.
    AsyncFunction("mayNotifyOnTime") { recorder.mayNotifyOnTime() }
    AsyncFunction("readSteps") { from: Double, to: Double, promise: Promise ->
      recorder.read(Span(from.toLong(), to.toLong())).settle(promise)
    }

    AsyncFunction("configureStepCounterService") { to: Configuration ->
      recorder.configure(to.apiHost, to.token, LocalDate.parse(to.startDate))
    }
    AsyncFunction("startStepCounterService") { promise: Promise -> recorder.start().settle(promise) }
    AsyncFunction("stopStepCounterService") { promise: Promise -> recorder.stop().settle(promise) }
  }

  private fun Task<*>.settle(promise: Promise) {
    addOnSuccessListener { promise.resolve(it) }
    addOnFailureListener { promise.reject("ERR_STEP_RECORDER", it.message, it) }
  }
}
