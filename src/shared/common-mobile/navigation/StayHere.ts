import { usePreventNavigatingBack } from './usePreventNavigatingBack'

/**
 * Drawn while something is being ordered: whoever went back would be called to it from anywhere. Or while going back would
 * throw work away: then `onBack` asks first.
 */
export function StayHere({ onBack }: { onBack?(): void }) {
  usePreventNavigatingBack({ customAndroidHandler: onBack })
  return null
}
