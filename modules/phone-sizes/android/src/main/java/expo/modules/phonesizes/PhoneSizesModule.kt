package expo.modules.phonesizes

import android.content.Context
import android.hardware.camera2.CameraCharacteristics
import android.hardware.camera2.CameraManager
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What of a phone can be measured with a ruler. */
class PhoneSizesModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("PhoneSizes")

    // The system's own density is rounded, and grows with the setting for larger pictures and texts.
    Function("readPointsPerInch") {
      val screen = context.resources.displayMetrics
      screen.xdpi.toDouble() / screen.density
    }

    // In millimetres, or nothing where the camera doesn't tell.
    Function("readSensorSize") { cameraId: String ->
      val cameras = context.getSystemService(Context.CAMERA_SERVICE) as CameraManager
      cameras.cameraIdList.find { it == cameraId }
        ?.let { cameras.getCameraCharacteristics(it)[CameraCharacteristics.SENSOR_INFO_PHYSICAL_SIZE] }
        ?.let { mapOf("width" to it.width.toDouble(), "height" to it.height.toDouble()) }
    }
  }
}
