/*
 * Draws a fixed invitation to the lifestyle screening: its words come from the app's texts, and
 * the item itself is used only to dismiss the card. A view is tracked whenever the screen gains
 * focus, and a press is tracked before the screening starts.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { CardCover, Emoji, HStack } from '@/design-system'
import { TintedCover } from '@/features/programs/cards/covers'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../../typed'
import { useNavigateToLifestyleScreening } from '../../screening/useStartScreening'
import { useDismissForYouCard } from '../actions'
import type { ForYouCardProps } from '../bases/ForYouCardProps'
import { RichCardBase } from '../bases/RichCardBase'

/**
 * Shared by the viewed and the clicked event, so that the two can be set against each other.
 */
const NAME = 'PreventionPlaceholderCard'

/** Invites to the lifestyle screening. */
export function PreventionForYouCard({ item, shadow }: ForYouCardProps) {
  const t = useT()
  const { trackEvent } = useTracking()
  const dismiss = useDismissForYouCard()
  const startScreening = useNavigateToLifestyleScreening()
  // The callback must keep its identity between renders, or the focus effect would run again and
  // count another view each time the card is redrawn. Coming back to the screen does count as a
  // new view.
  useFocusEffect(
    useCallback(() => trackEvent({ name: 'button_viewed', properties: { name: NAME } }), [trackEvent]),
  )

  function start() {
    trackEvent({ name: 'button_clicked', properties: { name: NAME } })
    startScreening()
  }

  const cover = (
    <CardCover>
      <TintedCover>
        <HStack gap="$px16">
          {['🥕', '👟', '🌙'].map((emoji) => (
            <Emoji key={emoji} visual={emoji} size="size48" />
          ))}
        </HStack>
      </TintedCover>
    </CardCover>
  )
  return (
    <RichCardBase
      cover={cover}
      title={t('app:preventionNavigation.preventionPlaceholderCard.title')}
      content={t('app:preventionNavigation.preventionPlaceholderCard.description')}
      ctaTitle={t('app:preventionNavigation.preventionPlaceholderCard.buttonLabel')}
      ctaVariant="primary"
      shadow={shadow}
      onPress={start}
      onDismiss={() => dismiss(item)}
    />
  )
}
