package expo.modules.appicon

import android.content.ComponentName
import android.content.pm.PackageManager
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** plugins/withAppIcons.js gives each icon an entry of this name in the launcher. */
private val ENTRY = Regex("""\.Icon(\w+)$""")

class AppIconModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("AppIcon")

    AsyncFunction("setIcon") { name: String ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      val packages = context.packageManager
      val flags = PackageManager.GET_ACTIVITIES or PackageManager.MATCH_DISABLED_COMPONENTS
      val entries = packages.getPackageInfo(context.packageName, flags).activities.orEmpty()
        .filter { it.targetActivity != null }
        .mapNotNull { entry -> ENTRY.find(entry.name)?.let { it.groupValues[1] to entry.name } }
        .toMap()
      // Not which one: it is named after an illness, and errors reach the logs.
      if (name !in entries) throw CodedException("The app has no such icon")

      fun switch(entry: String, state: Int) = packages.setComponentEnabledSetting(
        ComponentName(context.packageName, entry), state, PackageManager.DONT_KILL_APP
      )
      // The new one first: without any, the app would vanish from the launcher.
      switch(entries.getValue(name), PackageManager.COMPONENT_ENABLED_STATE_ENABLED)
      (entries - name).values.forEach { switch(it, PackageManager.COMPONENT_ENABLED_STATE_DISABLED) }
    }
  }
}
