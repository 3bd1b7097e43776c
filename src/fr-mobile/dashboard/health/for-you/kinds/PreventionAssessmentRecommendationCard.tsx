import { useEffect } from 'react'
import { useWindowDimensions } from 'react-native'
import { useSpaceWithSlug } from '@/api-sdk/content/spaces'
import { useUserDismissForYouCardMutation } from '@/api-sdk/fr/forYou'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { Box, Button, CardCover, screenHorizontalPadding, VStack } from '@/design-system'
import { SpaceIcon } from '@/features/spaces/cards/SpaceIcon'
import { Logger } from '@/foundation/logger'
import { asText } from '@/shared/common-mobile/notifications/values'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { useFrNavigation, useT } from '../../../../typed'
import { useBabyFirstName } from '../../screening/survey/babyFirstName'
import { useDismissForYouCard } from '../actions'
import { CardTexts } from '../bases/CardTexts'
import { DismissibleCard } from '../bases/DismissibleCard'
import type { ForYouCardProps } from '../bases/ForYouCardProps'
import { recommendationToCopy } from './recommendationCopy'

/** The health space that the lifestyle screening recommended. */
export function PreventionAssessmentRecommendationCard({ item, shadow }: ForYouCardProps) {
  const t = useT()
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()
  const dismiss = useDismissForYouCard()
  const { mutate: remove } = useUserDismissForYouCardMutation()
  const { firstName } = useCurrentUser()
  const babyFirstName = useBabyFirstName()

  const slug = asText(item.meta?.recommendationSpace)
  const recommendation = {
    slug,
    isProgram: item.meta?.recommendationProgram === true,
    concern: asText(item.meta?.recommendationConcern),
  }
  const copy = recommendationToCopy(recommendation, { firstName, babyFirstName }, t)
  const isUnknown = Boolean(slug) && !copy
  useEffect(() => {
    if (isUnknown) Logger.warn('The lifestyle screening recommends a space that this version doesn’t know')
  }, [isUnknown])
  if (!slug || !copy) return null

  function open(spaceSlug: string) {
    // A second press can come before the card is gone.
    if (!navigation.isFocused()) return
    trackEvent({ name: 'for_you_item_clicked', properties: { item } })
    remove({ itemId: item.id })
    navigation.navigate('SpaceScreen', { spaceSlug })
  }

  const title = copy.title || item.title
  return (
    <DismissibleCard title={title} shadow={shadow} onDismiss={() => dismiss(item)}>
      <SpaceCover slug={slug} />
      <VStack gap="$px16" sx={{ marginTop: '$px12' }}>
        <CardTexts title={title} content={copy.subtitle} />
        <Box sx={{ alignItems: 'center' }}>
          <Button size="sm" onPress={() => open(slug)}>
            {t('app:lifeStyleScreeningRecommendationForYouCard.cta')}
          </Button>
        </Box>
      </VStack>
    </DismissibleCard>
  )
}

/** Keeps its place while the space loads. */
function SpaceCover({ slug }: { slug: string }) {
  const { width } = useWindowDimensions()
  const space = useSpaceWithSlug({ slug }).data
  return (
    <CardCover>
      <Box sx={{ minHeight: 120, backgroundColor: 'grey50' }}>
        {space && (
          <>
            <DatoImage
              image={space.headerBackground}
              width="100%"
              containerWidth={width - 2 * screenHorizontalPadding}
            />
            <Box sx={{ position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' }}>
              <SpaceIcon icon={space.icon} size={48} />
            </Box>
          </>
        )}
      </Box>
    </CardCover>
  )
}
