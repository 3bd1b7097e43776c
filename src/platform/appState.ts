import { AppState, type AppStateStatus } from 'react-native'

export type { AppStateStatus }

// One file serves the browser too: there, a hidden page is in the background.
export const appState = {
  current: (): AppStateStatus => AppState.currentState,

  /** Returns the function that stops listening. */
  onChange(listener: (state: AppStateStatus) => void) {
    const subscription = AppState.addEventListener('change', listener)
    return () => subscription?.remove()
  },

  /** Only a return from the background counts, not one from "inactive" (a call, the control centre). */
  onReturn(listener: () => void) {
    let wasInBackground = false
    return appState.onChange((state) => {
      if (state === 'background') wasInBackground = true
      if (state !== 'active' || !wasInBackground) return
      wasInBackground = false
      listener()
    })
  },
}
