import { requireOptionalNativeModule } from 'expo'
import { alerts } from './alerts'
import { pedometer } from './pedometer'
import type { StepCounter, StepRationale } from './stepCounter'

interface StepRecorder {
  isSupported(): Promise<boolean>
  readSteps(from: number, to: number): Promise<number | null>
}

// Our own module: see modules/step-recorder. `stepService` is its other half.
const recorder = requireOptionalNativeModule<StepRecorder>('StepRecorder')

/** Whoever has refused once learns the reason before the system asks again. */
const explain = ({ title, message, buttonNeutral, buttonNegative, buttonPositive }: StepRationale) =>
  new Promise<boolean>((resolve) =>
    alerts.show({
      title,
      message,
      buttons: [
        { text: buttonNeutral, onPress: () => resolve(false) },
        { text: buttonNegative, style: 'cancel', onPress: () => resolve(false) },
        { text: buttonPositive, onPress: () => resolve(true) },
      ],
    }),
  )

/** Google Play services count from the moment on at which the service is started. */
export const androidSteps: StepCounter = {
  keepsHistory: false,
  isStepCountSensorSupported: async () => (await recorder?.isSupported()) ?? false,
  // Before Android 10 the permission doesn't exist, and the kit calls it granted.
  authorizationStatus: async () => ((await pedometer.permission()).granted ? 'granted' : 'unknown'),

  async requestAuthorization(rationale) {
    const { status, canAskAgain } = await pedometer.permission()
    if (status === 'denied' && canAskAgain && !(await explain(rationale))) return 'denied'
    const answer = await pedometer.requestPermission()
    if (answer.granted) return 'granted'
    return answer.canAskAgain ? 'denied' : 'granted_or_denied'
  },

  // The records come a little late, and the sensor knows only the steps since the app was opened.
  async getStepCountFrom(from, to) {
    const [start, end] = [new Date(from), to ? new Date(to) : new Date()]
    const recorded = await recorder?.readSteps(start.getTime(), end.getTime())
    return typeof recorded === 'number' ? Math.max(recorded, await pedometer.stepsBetween(start, end)) : null
  },
  detectStepCountChange: pedometer.watch,
}
