import { requireOptionalNativeModule } from 'expo'

export interface StepCounterServiceConfig {
  apiHost: string
  /** The day on which the walk began: "yyyy-mm-dd". */
  startDate: string
  /** A secret: it lets the phone report steps without a sign-in. */
  token: string
}

/** Counts steps and reports the finished days while the app is closed. Calls take effect in their order. */
export interface StepService {
  configureStepCounterService(config: StepCounterServiceConfig): Promise<void>
  /** Nothing happens without a configuration. */
  startStepCounterService(): Promise<void>
  /** Also forgets the configuration and the days that it has kept. */
  stopStepCounterService(): Promise<void>
}

// Our own module, which only Android has: see modules/step-recorder. An iPhone keeps its history by itself.
export const stepService = requireOptionalNativeModule<StepService>('StepRecorder')
