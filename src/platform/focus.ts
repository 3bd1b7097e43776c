import { AccessibilityInfo, type View } from 'react-native'

/** Moves the screen reader to a view. In a browser the keyboard follows, if the view has a `tabIndex`. */
export function moveFocus(view: View | null) {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus')
}
