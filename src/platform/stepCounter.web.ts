import { keyValueStore } from './keyValueStore'
import { sampleSteps } from './sampleSteps'
import { localOrigin } from './settings'
import type { StepAuthorization, StepCounter } from './stepCounter'

const ACCESS_KEY = 'browser:stepAccess'
const ADDED_KEY = 'browser:stepsAdded'
const COLLECT_EVERY_MS = 2000
const DAY_MS = 86_400_000

interface Added {
  at: number
  steps: number
}

const added = (): Added[] => JSON.parse(keyValueStore.get(ADDED_KEY) ?? '[]')
const listeners = new Set<() => void>()
let timer: ReturnType<typeof setInterval> | undefined

/** What somebody has walked on the page "Phone" since the last time. */
async function collect() {
  if (document.hidden || !navigator.onLine) return
  const response = await fetch(`${localOrigin}/local/phone/steps/collect`, { method: 'POST' })
  const { steps } = await response.json()
  if (!steps) return
  keyValueStore.set(ADDED_KEY, JSON.stringify([...added(), { at: Date.now(), steps }]))
  listeners.forEach((listener) => listener())
}

const access = () => (keyValueStore.get(ACCESS_KEY) ?? 'unknown') as StepAuthorization

/** The steps of each day count from its first moment, and those that are added when they arrive. */
function countBetween(from: number, to: number) {
  const today = new Date().setHours(0, 0, 0, 0)
  let steps = 0
  for (let daysAgo = 0; daysAgo <= (today - from) / DAY_MS + 1; daysAgo++) {
    const day = new Date(today)
    day.setDate(day.getDate() - daysAgo)
    if (day.getTime() >= from && day.getTime() <= to) steps += sampleSteps(daysAgo)
  }
  const later = added().filter(({ at }) => at >= from && at <= to)
  return later.reduce((sum, one) => sum + one.steps, steps)
}

// The page plays a phone that has been counting for long. Like an iPhone, it keeps its own history.
export const stepCounter: StepCounter = {
  configureStepCounterService() {},
  startStepCounterService() {},
  stopStepCounterService() {},
  isStepCountSensorSupported: async () => true,
  authorizationStatus: async () => access(),

  async requestAuthorization() {
    keyValueStore.set(ACCESS_KEY, 'granted')
    return 'granted'
  },

  async getStepCountFrom(from, to) {
    if (access() !== 'granted') return null
    await collect().catch(() => {})
    return countBetween(Date.parse(from), to ? Date.parse(to) : Date.now())
  },

  detectStepCountChange(callback) {
    if (!listeners.size) timer = setInterval(() => void collect().catch(() => {}), COLLECT_EVERY_MS)
    listeners.add(callback)
    return {
      remove() {
        listeners.delete(callback)
        if (!listeners.size) clearInterval(timer)
      },
    }
  },
}
