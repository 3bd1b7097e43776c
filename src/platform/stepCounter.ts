import { device } from './device'
import { androidSteps } from './stepCounterAndroid'
import { iPhoneSteps } from './stepCounterIPhone'

/** "granted_or_denied": the system doesn't tell what the member has answered. */
export type StepAuthorization = 'unknown' | 'granted' | 'denied' | 'granted_or_denied'

/** Android's question comes with a reason. */
export interface StepRationale {
  title: string
  message: string
  buttonNeutral: string
  buttonNegative: string
  buttonPositive: string
}

export interface StepCounter {
  /** The system remembers every day. Elsewhere `stepService` must keep and report them. */
  keepsHistory: boolean
  isStepCountSensorSupported(): Promise<boolean>
  /** Never asks. */
  authorizationStatus(): Promise<StepAuthorization>
  requestAuthorization(rationale: StepRationale): Promise<StepAuthorization>
  /** Between two ISO timestamps, or until now. Null when the phone has no value, which isn't the same as 0. */
  getStepCountFrom(from: string, to?: string): Promise<number | null>
  detectStepCountChange(callback: () => void): { remove(): void } | undefined
}

export const stepCounter: StepCounter = device.os === 'ios' ? iPhoneSteps : androidSteps
