import type { StepCounter } from './stepCounter'

const STEPS = 'HKQuantityTypeIdentifierStepCount'
const ACCESS = { toRead: [STEPS] } as const

const loadKit = () => import('@kingstinct/react-native-healthkit')

/** The phone's health records, which hold many years. The app only reads them. */
export const iPhoneSteps: StepCounter = {
  keepsHistory: true,
  isStepCountSensorSupported: async () => (await loadKit()).isHealthDataAvailableAsync(),

  // Who has been asked may have refused: iOS keeps that to itself.
  async authorizationStatus() {
    const { AuthorizationRequestStatus, getRequestStatusForAuthorization } = await loadKit()
    const status = await getRequestStatusForAuthorization(ACCESS)
    return status === AuthorizationRequestStatus.unnecessary ? 'granted_or_denied' : 'unknown'
  },

  async requestAuthorization() {
    await (await loadKit()).requestAuthorization(ACCESS)
    return iPhoneSteps.authorizationStatus()
  },

  // Without access, or without a step, there is no sum.
  async getStepCountFrom(from, to) {
    const { queryStatisticsForQuantity } = await loadKit()
    const date = { startDate: new Date(from), endDate: to ? new Date(to) : new Date() }
    const { sumQuantity } = await queryStatisticsForQuantity(STEPS, ['cumulativeSum'], {
      unit: 'count',
      filter: { date },
    })
    return sumQuantity?.quantity ?? null
  },

  detectStepCountChange(callback) {
    const subscription = loadKit().then((kit) => kit.subscribeToChanges(STEPS, callback))
    // Without it, steps are still read on each return to the screen.
    subscription.catch(() => {})
    return { remove: () => void subscription.then(({ remove }) => remove()).catch(() => {}) }
  },
}
