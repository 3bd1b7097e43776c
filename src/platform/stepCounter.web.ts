import { openDialog } from './alerts.web'
import { keyValueStore } from './keyValueStore'
import { sampleSteps } from './sampleSteps'
import { localOrigin } from './settings'
import type { StepCounter } from './stepCounter'

const ACCESS_KEY = 'browser:stepAccess'
const ADDED_KEY = 'browser:stepsAdded'
const COLLECT_EVERY_MS = 2000

interface Added {
  /** The server's. */
  id: string
  at: number
  steps: number
}

const added = (): Added[] => JSON.parse(keyValueStore.get(ADDED_KEY) ?? '[]')
const listeners = new Set<() => void>()
let timer: ReturnType<typeof setInterval> | undefined
let lastCollection: Promise<unknown> = Promise.resolve()
let nextCollection: Promise<unknown> | undefined

async function collectNow() {
  if (document.hidden || !navigator.onLine) return
  const response = await fetch(`${localOrigin}/local/phone/steps`)
  const all: Omit<Added, 'at'>[] = await response.json()
  const known = added()
  const fresh = all.filter(({ id }) => known.every((one) => one.id !== id))
  if (!fresh.length) return
  // They count at the page's own time, which a test may have set.
  const at = Date.now()
  keyValueStore.set(ADDED_KEY, JSON.stringify([...known, ...fresh.map((one) => ({ ...one, at }))]))
  listeners.forEach((listener) => listener())
}

async function collectAfter(previous: Promise<unknown>) {
  await previous
  nextCollection = undefined
  await collectNow().catch(() => {})
}

/**
 * What somebody has walked on the page "Phone". One after the other, so that no step is added twice. Whoever asks
 * meanwhile shares the next one: on a slow line the readings would otherwise queue up, and a walk never end.
 */
function collect() {
  nextCollection ??= lastCollection = collectAfter(lastCollection)
  return nextCollection
}

const isAllowed = () => keyValueStore.get(ACCESS_KEY) === 'granted'

/** The steps of each day count from its first moment, and those that are added when they arrive. */
function countBetween(from: number, to: number) {
  let steps = 0
  const day = new Date()
  day.setHours(0, 0, 0, 0)
  for (let daysAgo = 0; day.getTime() >= from; daysAgo++) {
    if (day.getTime() <= to) steps += sampleSteps(daysAgo)
    day.setDate(day.getDate() - 1)
  }
  const later = added().filter(({ at }) => at >= from && at <= to)
  return later.reduce((sum, one) => sum + one.steps, steps)
}

// The page plays a phone that has been counting for long. Like an iPhone, it keeps its own history.
export const stepCounter: StepCounter = {
  keepsHistory: true,
  isStepCountSensorSupported: async () => true,
  authorizationStatus: async () => (isAllowed() ? 'granted' : 'unknown'),

  requestAuthorization: ({ title, message, buttonPositive, buttonNegative }) =>
    new Promise((resolve) => {
      const answer = (status: 'granted' | 'denied') => () => {
        if (status === 'granted') keyValueStore.set(ACCESS_KEY, status)
        resolve(status)
        // On a phone the app comes back to the front once its system's question has gone.
        document.dispatchEvent(new Event('visibilitychange'))
      }
      if (isAllowed()) return resolve('granted')
      openDialog('alert', {
        title,
        message,
        buttons: [
          { text: buttonPositive, onPress: answer('granted') },
          { text: buttonNegative, style: 'cancel', onPress: answer('denied') },
        ],
        cancelable: true,
        onDismiss: answer('denied'),
      })
    }),

  async getStepCountFrom(from, to) {
    if (!isAllowed()) return null
    await collect()
    return countBetween(Date.parse(from), to ? Date.parse(to) : Date.now())
  },

  detectStepCountChange(callback) {
    if (!listeners.size) timer = setInterval(collect, COLLECT_EVERY_MS)
    listeners.add(callback)
    return {
      remove() {
        listeners.delete(callback)
        if (!listeners.size) clearInterval(timer)
      },
    }
  },
}
