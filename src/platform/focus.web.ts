import type { View } from 'react-native'

// Without scrolling: the view may still be sliding in from outside the window.
export function moveFocus(view: View | null) {
  const element = view as unknown as HTMLElement | null
  element?.focus({ preventScroll: true })
}
