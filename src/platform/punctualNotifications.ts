import { requireOptionalNativeModule } from 'expo'
import { applicationId } from 'expo-application'

/** Android tells of what was planned some minutes late, unless the member lets the app be exact. */
export interface PunctualNotifications {
  areAllowed(): Promise<boolean>
  /** Opens the page of the settings that allows them. */
  openSettings(): Promise<void>
}

// Our own module, which only Android has: see modules/step-recorder.
const recorder = requireOptionalNativeModule<{ mayNotifyOnTime(): Promise<boolean> }>('StepRecorder')

export const punctualNotifications: PunctualNotifications = {
  areAllowed: async () => (await recorder?.mayNotifyOnTime()) ?? true,

  async openSettings() {
    const { ActivityAction, startActivityAsync } = await import('expo-intent-launcher')
    await startActivityAsync(ActivityAction.REQUEST_SCHEDULE_EXACT_ALARM, {
      data: `package:${applicationId}`,
    })
  },
}
