import { AppState, type AppStateStatus } from 'react-native'

export type { AppStateStatus }

/**
 * Phones' JavaScript remembers the clock's distance from UTC for each stretch of dates that it has read, and after a flight would
 * go on by the former one. It has room for 32 stretches: dates that lie far apart push them all out.
 */
function forgetFormerTimeZone() {
  for (let year = 1971; year < 2037; year++) new Date(year, 0, 1).getHours()
}

// Whoever else listens to the app's state does so through this file, and hence later.
AppState.addEventListener('change', (state) => state === 'active' && forgetFormerTimeZone())

// One file serves the browser too: there, a hidden page is in the background.
export const appState = {
  current: (): AppStateStatus => AppState.currentState,

  /** Returns the function that stops listening. */
  onChange(listener: (state: AppStateStatus) => void) {
    const subscription = AppState.addEventListener('change', listener)
    return () => subscription?.remove()
  },

  /** Only a return from the background counts, not one from "inactive" (a call, the control centre). */
  onReturn(listener: (msAway: number) => void) {
    let leftAt: { date: number; time: number } | undefined
    return appState.onChange((state) => {
      if (state === 'background') leftAt ??= { date: Date.now(), time: performance.now() }
      if (state !== 'active' || !leftAt) return
      const { date, time } = leftAt
      leftAt = undefined
      // Whoever holds the phone can set its clock, and the other one may rest while the phone sleeps.
      listener(Math.max(Math.abs(Date.now() - date), performance.now() - time))
    })
  },
}
