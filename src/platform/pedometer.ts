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
  /**
   * When Android has ended the app meanwhile, or the member of an iPhone keeps the sensor from it, only the phone's records
   * can tell, and for some minutes they may lack the last steps.
   */
  mayLackSteps(from: Date, to: Date): Promise<boolean>
  /** Calls back as the member walks, while the app is in front. */
  watch(callback: () => void): { remove(): void }
}

// Android's sensor only tells how many steps there were since somebody began to listen, so nobody ever stops.
// It rests while the app is away, and then tells in one piece what was walked since the member left.
const totals: { since: number; at: number; steps: number }[] = []
let leftAt: number | undefined
const listeners = new Set<() => void>()
let isListening = false

/** Back in the app, the sensor speaks within a moment. Until then the last steps are missing. */
const CATCH_UP_MS = 2000
let isCaughtUp = Promise.resolve()

function catchUp() {
  if (leftAt === undefined) return
  isCaughtUp = new Promise((resolve) => {
    const stop = () => {
      listeners.delete(stop)
      resolve()
    }
    listeners.add(stop)
    setTimeout(stop, CATCH_UP_MS)
  })
}

function listen() {
  if (isListening) return
  isListening = true
  appState.onChange((state) => {
    if (state === 'background') leftAt ??= Date.now()
    if (state === 'active') catchUp()
  })
  watchStepCount(({ steps }) => {
    const at = Date.now()
    // The kit begins at 1, before anybody has walked.
    totals.push({ since: leftAt ?? at, at, steps: steps - 1 })
    leftAt = undefined
    listeners.forEach((listener) => listener())
  })
}

/** Whoever puts the phone away to walk begins in the same moment. */
const SAME_MOMENT_MS = 5000
/** How far the phone's own records lag behind. Later they know better than a piece that nobody can divide. */
const RECORDS_LAG_MS = 5 * 60_000

/** A piece that lies on both sides of the moment counts as before it. */
const totalBefore = (moment: number) =>
  totals.findLast(({ since, at }) => at <= moment || since < moment - SAME_MOMENT_MS)?.steps ?? 0

/** A piece that lies on both sides of the moment counts as before it too, if it was told soon afterwards. */
const totalBy = (moment: number) =>
  totals.findLast(({ since, at }) => since <= moment && at <= moment + RECORDS_LAG_MS)?.steps ?? 0

export const pedometer: Pedometer = {
  isAvailable: isAvailableAsync,
  permission: getPermissionsAsync,
  requestPermission: requestPermissionsAsync,

  async stepsBetween(from, to) {
    if (device.os === 'ios') return (await getStepCountAsync(from, to)).steps
    listen()
    await isCaughtUp
    return Math.max(totalBy(to.getTime()) - totalBefore(from.getTime()), 0)
  },

  async mayLackSteps(from, to) {
    if (Date.now() >= to.getTime() + RECORDS_LAG_MS) return false
    if (device.os === 'ios') return !(await getPermissionsAsync()).granted
    return !totals.some(({ at }) => at <= from.getTime() + SAME_MOMENT_MS)
  },

  watch(callback) {
    listeners.add(callback)
    listen()
    return { remove: () => void listeners.delete(callback) }
  },
}
