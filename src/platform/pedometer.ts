import {
  getPermissionsAsync,
  getStepCountAsync,
  isAvailableAsync,
  requestPermissionsAsync,
  watchStepCount,
} from 'expo-sensors/build/Pedometer'
import { appState } from './appState'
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
// It rests while the app is away, and then tells in one piece what was walked since the member left.
const totals: { since: number; at: number; steps: number }[] = []
let leftAt: number | undefined
const listeners = new Set<() => void>()
let isListening = false

function listen() {
  if (isListening) return
  isListening = true
  appState.onChange((state) => {
    if (state === 'background') leftAt = Date.now()
  })
  watchStepCount(({ steps }) => {
    const at = Date.now()
    totals.push({ since: leftAt ?? at, at, steps })
    leftAt = undefined
    listeners.forEach((listener) => listener())
  })
}

const totalAt = (moment: Date) => totals.findLast(({ at }) => at <= moment.getTime())?.steps ?? 0

/** A piece that lies on both sides of the moment counts as before it: nobody can divide it. */
function totalUntil(moment: Date) {
  const next = totals.find(({ at }) => at > moment.getTime())
  return next && next.since <= moment.getTime() ? next.steps : totalAt(moment)
}

export const pedometer: Pedometer = {
  isAvailable: isAvailableAsync,
  permission: getPermissionsAsync,
  requestPermission: requestPermissionsAsync,

  async stepsBetween(from, to) {
    if (device.os === 'ios') return (await getStepCountAsync(from, to)).steps
    listen()
    return Math.max(totalAt(to) - totalUntil(from), 0)
  },

  watch(callback) {
    listeners.add(callback)
    listen()
    return { remove: () => void listeners.delete(callback) }
  },
}
