import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { Box, Button, CardCover, Emoji, HStack, VStack } from '@/design-system'
import { TintedCover } from '@/features/programs/cards/covers'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../../typed'
import { useNavigateToLifestyleScreening } from '../../screening/useStartScreening'
import { useDismissForYouCard } from '../actions'
import { CardTexts } from '../bases/CardTexts'
import { DismissibleCard } from '../bases/DismissibleCard'
import type { ForYouCardProps } from '../bases/ForYouCardProps'

const NAME = 'PreventionPlaceholderCard'

/** Invites to the lifestyle screening. */
export function PreventionForYouCard({ item, shadow }: ForYouCardProps) {
  const t = useT()
  const { trackEvent } = useTracking()
  const dismiss = useDismissForYouCard()
  const startScreening = useNavigateToLifestyleScreening()
  useFocusEffect(
    useCallback(() => trackEvent({ name: 'button_viewed', properties: { name: NAME } }), [trackEvent]),
  )

  function start() {
    trackEvent({ name: 'button_clicked', properties: { name: NAME } })
    startScreening()
  }

  const title = t('app:preventionNavigation.preventionPlaceholderCard.title')
  return (
    <DismissibleCard title={title} shadow={shadow} onDismiss={() => dismiss(item)}>
      <CardCover>
        <TintedCover>
          <HStack gap="$px16">
            {['🥕', '👟', '🌙'].map((emoji) => (
              <Emoji key={emoji} visual={emoji} size="size48" />
            ))}
          </HStack>
        </TintedCover>
      </CardCover>
      <VStack gap="$px16" sx={{ marginTop: '$px12' }}>
        <CardTexts
          title={title}
          content={t('app:preventionNavigation.preventionPlaceholderCard.description')}
        />
        <Box sx={{ alignItems: 'center' }}>
          <Button size="sm" onPress={start}>
            {t('app:preventionNavigation.preventionPlaceholderCard.buttonLabel')}
          </Button>
        </Box>
      </VStack>
    </DismissibleCard>
  )
}
