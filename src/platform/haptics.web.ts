import type { Haptic, Haptics } from './haptics'

const milliseconds: Record<Haptic, number | number[]> = {
  selection: 5,
  key: 10,
  light: 10,
  medium: 20,
  heavy: 30,
  success: [10, 60, 20],
  warning: [20, 60, 20],
  error: [30, 60, 30, 60, 30],
}

export const haptics: Haptics = {
  play(haptic) {
    // Not every browser vibrates, and those that do complain when the page hasn't been touched yet.
    if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(milliseconds[haptic])
  },
}
