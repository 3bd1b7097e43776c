import type { Pedometer } from './pedometer'

const refused = async () => ({ granted: false, status: 'denied', canAskAgain: false })

// A page has no sensor, and its step counter knows each step at once.
export const pedometer: Pedometer = {
  isAvailable: async () => false,
  permission: refused,
  requestPermission: refused,
  stepsBetween: async () => 0,
  mayLackSteps: async () => false,
  watch: () => ({ remove() {} }),
}
