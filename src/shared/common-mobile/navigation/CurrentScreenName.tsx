/*
 * Draws the current route's name over the app when the preference is on, in a warning colour if
 * there is none. Touches pass through it.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BaseText } from '@/design-system'
import { usePreferences } from '../store/preferences'
import { useCurrentScreenName } from './screenHistory'

function Name() {
  const name = useCurrentScreenName()
  // Moves up 5 into the safe area but never off the screen: an inset of 47 gives 42, and 0 stays
  // 0.
  const top = Math.max(useSafeAreaInsets().top - 5, 0)
  return (
    <BaseText
      aria-hidden
      size="size12"
      color={name ? 'grey600' : 'negative'}
      numberOfLines={1}
      style={{ position: 'absolute', top, right: 12, pointerEvents: 'none' }}
    >
      {name ?? 'Unknown'}
    </BaseText>
  )
}

/** For developers: the focused route's name, in the corner of every screen. */
export const CurrentScreenName = () => (usePreferences().showScreenNames ? <Name /> : null)
