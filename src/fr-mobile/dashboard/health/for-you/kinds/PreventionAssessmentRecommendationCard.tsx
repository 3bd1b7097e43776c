/*
 * Turns a recommended space and concern from the item's meta into a card that opens that space.
 * The raw meta values go through recommendationToCopy, which gives the words or nothing; without a
 * slug or words the card isn't drawn. Opening and dismissing both work with a copy of the item
 * that leaves out the concern. SpaceCover loads the picture of the same slug by itself, so the
 * card's words don't wait for it.
 */
import { useEffect } from 'react'
import { useWindowDimensions } from 'react-native'
import { useSpaceWithSlug } from '@/api-sdk/content/spaces'
import { useUserDismissForYouCardMutation } from '@/api-sdk/fr/forYou'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { Box, CardCover, screenHorizontalPadding } from '@/design-system'
import { SpaceIcon } from '@/features/spaces/cards/SpaceIcon'
import { Logger } from '@/foundation/logger'
import { asText } from '@/shared/common-mobile/notifications/values'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { useFrNavigation, useT } from '../../../../typed'
import { useBabyFirstName } from '../../screening/survey/babyFirstName'
import { useDismissForYouCard } from '../actions'
import type { ForYouCardProps } from '../bases/ForYouCardProps'
import { RichCardBase } from '../bases/RichCardBase'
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
  // Only a literal true counts as a programme; a missing flag or the text "true" gives the words
  // for a space.
  const recommendation = {
    slug,
    isProgram: item.meta?.recommendationProgram === true,
    concern: asText(item.meta?.recommendationConcern),
  }
  const copy = recommendationToCopy(recommendation, { firstName, babyFirstName }, t)
  // A missing slug stays quiet; only a slug that has no words is worth a warning.
  const isUnknown = Boolean(slug) && !copy
  // Stands before the early return because hooks must run on each render, and the warning is for
  // the very case in which nothing is drawn.
  useEffect(() => {
    if (isUnknown) Logger.warn('The lifestyle screening recommends a space that this version doesn’t know')
  }, [isUnknown])
  if (!slug || !copy) return null

  // The concern is what the member has answered, so no event may carry it.
  const told = { ...item, meta: { ...item.meta, recommendationConcern: undefined } }

  // Takes the slug as a parameter because TypeScript doesn't carry the check above into a hoisted
  // function.
  function open(spaceSlug: string) {
    trackEvent({ name: 'for_you_item_clicked', properties: { item: told } })
    remove({ itemId: item.id })
    navigation.navigate('SpaceScreen', { spaceSlug })
  }

  // The copy may have a subtitle but no title, for instance for a baby whose first name is
  // unknown; then the item's title stands in.
  return (
    <RichCardBase
      cover={<SpaceCover slug={slug} />}
      title={copy.title || item.title}
      content={copy.subtitle}
      ctaTitle={t('app:lifeStyleScreeningRecommendationForYouCard.cta')}
      ctaVariant="primary"
      shadow={shadow}
      onPress={() => open(slug)}
      onDismiss={() => dismiss(told)}
    />
  )
}

/** Keeps its place while the space loads. */
function SpaceCover({ slug }: { slug: string }) {
  const { width } = useWindowDimensions()
  // Undefined until the space has loaded; the grey box of height 120 is drawn regardless, so the
  // texts below don't jump.
  const space = useSpaceWithSlug({ slug }).data
  return (
    <CardCover>
      <Box sx={{ height: 120, backgroundColor: 'grey50' }}>
        {space && (
          <>
            <DatoImage
              image={space.headerBackground}
              preserveAspectRatio={false}
              containerWidth={width - 2 * screenHorizontalPadding}
              style={{ position: 'absolute', width: '100%', height: '100%' }}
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
