/** "granted_or_denied": the system doesn't tell what the member has answered. */
export type StepAuthorization = 'unknown' | 'granted' | 'denied' | 'granted_or_denied'

export interface StepCounterServiceConfig {
  apiHost: string
  /** The day on which the walk began: "yyyy-mm-dd". */
  startDate: string
  /** A secret: it lets the phone report steps without a sign-in. */
  token: string
}

/** Android's question comes with a reason. */
export interface StepRationale {
  title: string
  message: string
  buttonNeutral: string
  buttonNegative: string
  buttonPositive: string
}

export interface StepCounter {
  /** The service counts and reports while the app is closed. Phones that keep their own history need none. */
  configureStepCounterService(config: StepCounterServiceConfig): void
  startStepCounterService(): void
  /** Also forgets the configuration. */
  stopStepCounterService(): void
  isStepCountSensorSupported(): Promise<boolean>
  /** Never asks. */
  authorizationStatus(): Promise<StepAuthorization>
  requestAuthorization(rationale: StepRationale): Promise<StepAuthorization>
  /** Between two ISO timestamps, or until now. Null when the phone has no value, which isn't the same as 0. */
  getStepCountFrom(from: string, to?: string): Promise<number | null>
  detectStepCountChange(callback: () => void): { remove(): void } | undefined
}

export const stepCounter: StepCounter = {
  configureStepCounterService() {},
  startStepCounterService() {},
  stopStepCounterService() {},
  isStepCountSensorSupported: async () => false,
  authorizationStatus: async () => 'unknown',
  requestAuthorization: async () => 'unknown',
  getStepCountFrom: async () => null,
  detectStepCountChange: () => undefined,
}
