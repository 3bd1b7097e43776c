/*
 * Draws the card that leads from an answer to a screen. The first look that fits wins: secondary
 * button, emoji, then icon on a gradient. All share one handler, which tracks the press before it
 * navigates.
 */
import { StackActions } from '@react-navigation/native'
import type { NavigationInfo } from '@/api-sdk/fr/help/answerStream'
import { Button, ServiceButton } from '@/design-system'
import { isIconNameValid } from '@/design-system/icon/iconNames'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation } from '../../../../typed'

export function NavigationCard({ navInfo }: { navInfo: NavigationInfo }) {
  const { screenName, linkText, screenParams, iconVisual, iconVariant, emojiVisual } = navInfo
  const icon = isIconNameValid(iconVisual) ? iconVisual : undefined
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()

  function open() {
    trackEvent({
      name: 'button_clicked',
      properties: { name: 'aa_navigation_card_clicked', content: screenName },
    })
    // A push adds a screen on top even when one of that name is already open.
    navigation.dispatch(StackActions.push(screenName, screenParams ?? undefined))
  }

  // A single colour becomes a gradient to itself: "indigo" gives "indigo-to-indigo", while a name
  // with "-to-" stays as it is.
  const hue = iconVariant ?? 'indigo'
  if (navInfo.useSecondaryButton)
    return (
      <Button variant="secondary" icon={icon} onPress={open}>
        {linkText}
      </Button>
    )
  if (emojiVisual) return <ServiceButton title={linkText} emoji={emojiVisual} onPress={open} />
  return (
    <ServiceButton
      title={linkText}
      icon={icon ?? 'Document'}
      iconGradient={hue.includes('-to-') ? hue : `${hue}-to-${hue}`}
      onPress={open}
    />
  )
}
