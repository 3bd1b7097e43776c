import type Shake from '@shakebugs/react-native-shake'
import { device } from './device'
import { afterFirstFrame, lazyKit } from './lazyKit'

export interface ProblemReports {
  /** From now on, shaking the phone opens a report form with a screenshot. */
  start(options: { apiKey: string; userId?: string; metadata: Record<string, string> }): Promise<unknown>
  stop(): Promise<unknown>
}

const shake = lazyKit<typeof Shake>()

function configure(kit: typeof Shake, metadata: Record<string, string>) {
  // An emulator can't be shaken.
  if (device.isEmulator) {
    kit.setShowFloatingReportButton(true)
    kit.setMetadata('simulator', 'true')
  }
  kit.setEnableBlackBox(false)
  kit.setScreenshotIncluded(true)
  kit.setInvokeShakeOnShakeDeviceEvent(true)
  kit.setInvokeShakeOnScreenshot(false)
  kit.setUserFeedbackEnabled(true)
  kit.setShakingThreshold(200)
  // The history would attach requests, notifications and the console as they are.
  kit.setEnableActivityHistory(false)
  for (const [name, value] of Object.entries(metadata)) kit.setMetadata(name, value)

  const form = kit.getShakeForm()
  if (!form) return
  kit.setShakeForm({
    components: form.components.filter(({ type }) => type !== 'inspect' && type !== 'picker'),
  })
}

export const problemReports: ProblemReports = {
  start: ({ apiKey, userId, metadata }) =>
    shake.start(async () => {
      await afterFirstFrame()
      const { default: kit } = await import('@shakebugs/react-native-shake')
      configure(kit, metadata)
      await kit.start(apiKey)
      if (userId) kit.registerUser(userId)
      return kit
    }),
  stop: () =>
    shake.call((kit) => {
      kit.unregisterUser()
      kit.setUserFeedbackEnabled(false)
    }),
}
