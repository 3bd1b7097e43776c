import { minimumTouchSize } from '../tokens/sizes'
import type { UsePlatformPress } from './usePlatformPress'

// A browser knows no hitSlop: an unseen box behind the content reaches out where the drawing is too small.
const sheet = document.createElement('style')
sheet.textContent = `
[data-press]::before { content: ''; position: absolute; z-index: -1; inset: min(0px, 50% - ${minimumTouchSize / 2}px) }
:where([data-press]:focus-visible) { outline-style: solid; outline-width: 2px; outline-offset: 2px }`
document.head.append(sheet)

// react-native-web presses buttons on Space and Enter, links on neither, and all other roles on Enter only.
function missingKey(role: string | undefined, element: Element) {
  if (element.matches('button, a[href]')) return undefined
  return role === 'link' ? 'Enter' : ' '
}

export const usePlatformPress: UsePlatformPress = ({ role, disabled, dataSet, onKeyDown }) => ({
  dataSet: { ...dataSet, press: true },
  onKeyDown(event) {
    onKeyDown?.(event)
    const element = event.currentTarget as HTMLElement
    if (disabled || event.defaultPrevented || event.target !== element) return
    if (event.key !== missingKey(role, element)) return
    event.preventDefault()
    if (!event.repeat) element.click()
  },
})
