/*
 * Offers the member the spaces to begin with, in a carousel. The spaces from the server are
 * combined with the computed recommendation and facts about the member into a list of offers.
 * Opening an offer, putting the choice off and leaving the page are each tracked from here. The
 * carousel's position is held here too, because the event sent on leaving needs it.
 */
import { useEffect, useState } from 'react'
import { useAllPreventionAssessmentRecommendations } from '@/api-sdk/content/prevention'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { HeadingNext, Screen, Spacer, Text } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type FrScreen } from '../../../../typed'
import { useScreening } from '../context'
import { useUserHasBaby } from '../survey/memberFacts'
import type { ComputedRecommendation } from '../survey/types'
import { useGoOn } from '../useGoOn'
import { useOpenRecommended } from '../useOpenRecommended'
import { SpaceCarousel } from './spaces/SpaceCarousel'
import { getTrackingProperties, opensProgram, spaceOffers, type SpaceOffer } from './spaces/spaceOffers'
import { useIsSmallScreen } from './spaces/useIsSmallScreen'

type Props = FrScreen<'LifestyleScreeningRecommendation'>

/** The member chooses where to begin: with what is recommended, or with any other space. */
export default function RecommendationScreen({ navigation }: Props) {
  const { results } = useScreening()
  // Checked in a component of its own, so that `Recommendation` can count on a recommendation and
  // its hooks run without a condition.
  if (!results) return <PendingPage queries={[]} mayBeGone />
  return <Recommendation navigation={navigation} recommendation={results.recommendation} />
}

interface RecommendationProps extends Pick<Props, 'navigation'> {
  recommendation: ComputedRecommendation
}

function Recommendation({ navigation, recommendation }: RecommendationProps) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { guessGender } = useCurrentUser()
  // An unknown answer counts as no baby, so the offers can be built without waiting for it.
  const hasBaby = useUserHasBaby() ?? false
  const spaces = useAllPreventionAssessmentRecommendations({})
  const goOn = useGoOn()
  const openRecommended = useOpenRecommended()
  const isSmall = useIsSmallScreen()
  const [index, setIndex] = useState(0)
  // Undefined until the spaces have arrived, and an empty list when they yield no offer. The page
  // tells the two apart below.
  const offers = spaces.data && spaceOffers(spaces.data, recommendation, { guessGender, hasBaby })
  const { isProgramRecommendation } = recommendation

  // Kept in a ref, so that the listener below sees the position at the time of leaving and not the
  // one at which it was registered. Position 2 of 7 offers is sent as 0.29. Since positions count
  // from 0, the last of 4 gives 0.75. Without offers nothing is sent.
  const trackScroll = useLatest(() => {
    if (!offers?.length) return
    const value = Number((index / offers.length).toFixed(2))
    trackEvent({ name: 'view_scrolled', properties: { name: 'LifestyleScreeningRecommendation', value } })
  })
  // `beforeRemove` fires when the page is taken off the stack, not when another page covers it.
  // `addListener` returns its own unsubscribe function, which the effect passes on as its cleanup.
  useEffect(
    () => navigation.addListener('beforeRemove', () => trackScroll.current()),
    [navigation, trackScroll],
  )

  const track = (event: 'clicked' | 'dismissed', slug: string, { content }: SpaceOffer) =>
    trackEvent({
      name: `prevention_assessment_recommendation_${event}`,
      properties: getTrackingProperties(slug, isProgramRecommendation, content),
      options: { sendToCustomerIo: true },
    })

  // Whether a program is opened is asked of the chosen offer, not of the recommendation, since the
  // member may pick any other space.
  function open(offer: SpaceOffer) {
    track('clicked', offer.space.slug, offer)
    openRecommended({ spaceSlug: offer.space.slug, isProgram: opensProgram(offer) })
  }

  // The dismissal is tracked under the recommendation's slug, and only if the first offer is of
  // the same kind, program or not, as the recommendation. The member goes on in either case, even
  // while the offers are still loading.
  function dismiss() {
    const first = offers?.[0]
    if (first && opensProgram(first) === isProgramRecommendation)
      track('dismissed', recommendation.slug, first)
    goOn()
  }

  // The body has three states: the carousel when there are offers, a sentence when the list is
  // empty, and the pending section while `offers` is undefined.
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        leftItem={<Screen.BackButton />}
        rightItem={
          <Screen.NavButton text={t('consent:healthServicesConsentRevamp.later')} onPress={dismiss} />
        }
      />
      <Screen.ScrollView>
        <HeadingNext
          level="h1"
          size={isSmall ? 'xs' : 'sm'}
          align="center"
          sx={{ paddingHorizontal: '$px16' }}
        >
          {t('app:lifestyleScreeningRecommendationScreenRevamp2024.title')}
        </HeadingNext>
        <Spacer size={isSmall ? '$px8' : '$px16'} />
        {offers?.length ? (
          <SpaceCarousel
            offers={offers}
            category={recommendation.followupId}
            index={index}
            onIndexChange={setIndex}
            onPress={open}
          />
        ) : (
          <Screen.Wrapper>
            {offers ? (
              <Text color="grey800">{t('app:lifestyleScreeningRecommendationScreenRevamp2024.empty')}</Text>
            ) : (
              <PendingSection queries={[spaces]} />
            )}
          </Screen.Wrapper>
        )}
      </Screen.ScrollView>
    </Screen.Container>
  )
}
