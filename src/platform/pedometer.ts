import {
  getPermissionsAsync,
  getStepCountAsync,
  isAvailableAsync,
  requestPermissionsAsync,
  watchStepCount,
} from 'expo-sensors/build/Pedometer'
import { device } from './device'

export interface PedometerPermission {
  granted: boolean
  /** "denied" once the member has refused. */
  status: string
  canAskAgain: boolean
}

/** The step sensor itself. Unlike the phone's records it knows each step at once, but only of the last days. */
export interface Pedometer {
  isAvailable(): Promise<boolean>
  /** Never asks. */
  permission(): Promise<PedometerPermission>
  requestPermission(): Promise<PedometerPermission>
  /** On Android, only of the time since the app has first listened for steps. */
  stepsBetween(from: Date, to: Date): Promise<number>
  /** Calls back as the member walks, while the app is in front. */
  watch(callback: () => void): { remove(): void }
}

// Android's sensor only tells how many steps there were since somebody began to listen, so nobody ever stops.
const totals: { at: number; steps: number }[] = []
const listeners = new Set<() => void>()
let isListening = false

function listen() {
  if (isListening) return
  isListening = true
  watchStepCount(({ steps }) => {
    totals.push({ at: Date.now(), steps })
    listeners.forEach((listener) => listener())
  })
}

const totalAt = (moment: Date) => totals.findLast(({ at }) => at <= moment.getTime())?.steps ?? 0

export const pedometer: Pedometer = {
  isAvailable: isAvailableAsync,
  permission: getPermissionsAsync,
  requestPermission: requestPermissionsAsync,

  async stepsBetween(from, to) {
    if (device.os === 'ios') return (await getStepCountAsync(from, to)).steps
    listen()
    return totalAt(to) - totalAt(from)
  },

  watch(callback) {
    listeners.add(callback)
    listen()
    return { remove: () => void listeners.delete(callback) }
  },
}
