import { useEffect } from 'react'
import { useGetWalkEligibilityQuery } from '@/api-sdk/fr/walk'
import { Box, Card, type CardProps } from '@/design-system'
import { LoadingRows } from '@/shared/common-mobile/screens/LoadingList'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useNewAchievements } from '../progress/newAchievements'
import { useWalkStartDate } from '../progress/useWalkStartDate'
import { useTodaySteps } from '../steps/liveSteps'
import { useHealthAuthorization } from '../steps/useHealthAuthorization'
import { useStepsCountDataAccessStatus } from '../steps/useStepsCountDataAccessStatus'
import { CONTENT_HEIGHT, WalkingChallengeWidgetCardBase } from './WalkingChallengeWidgetCardBase'
import { WalkingChallengeWidgetPrelaunchCard } from './WalkingChallengeWidgetPrelaunchCard'

interface Props extends Pick<CardProps, 'shadow'> {
  open(route: 'WalkingChallengeSplashScreen' | 'WalkingChallengeStepsScreen'): void
}

/** The walker's daily way in. Before the launch it counts the days, and without access to the walk it draws nothing. */
export function WalkingChallengeWidgetCard(card: Props) {
  const { trackEvent } = useTracking()
  const { authorizationStatus, isLoading } = useHealthAuthorization()
  const { data: eligibility, isPending } = useGetWalkEligibilityQuery()

  useEffect(() => {
    trackEvent({ name: 'walk_widget_shown', properties: { authorizationStatus } })
  }, [authorizationStatus, trackEvent])

  // Arriving late, the card would push away what the member is about to press. So it holds its place.
  if (isPending || (eligibility?.canAccessJourney && isLoading))
    return (
      <Card shadow={card.shadow}>
        <Box sx={{ justifyContent: 'center', height: CONTENT_HEIGHT }}>
          <LoadingRows rows={1} />
        </Box>
      </Card>
    )
  if (eligibility?.canAccessJourney)
    return authorizationStatus === 'unknown' ? (
      <WalkingChallengeWidgetCardWithoutPerm {...card} />
    ) : (
      <WalkingChallengeWidgetCardWithPerm {...card} />
    )
  if (eligibility?.canAccessPrelaunch)
    return <WalkingChallengeWidgetPrelaunchCard eligibility={eligibility} {...card} />
  return null
}

/** Some phones forget a refusal, but whoever walks has been asked. */
function WalkingChallengeWidgetCardWithoutPerm(card: Props) {
  const { startDate } = useWalkStartDate()
  return (
    <WalkingChallengeWidgetCardBase
      steps={null}
      withoutAccess={startDate ? 'refused' : 'notAsked'}
      {...card}
    />
  )
}

function WalkingChallengeWidgetCardWithPerm(card: Props) {
  const steps = useTodaySteps()
  const { achievements } = useNewAchievements({ enabled: typeof steps === 'number' })
  const access = useStepsCountDataAccessStatus()
  return (
    <WalkingChallengeWidgetCardBase
      steps={steps}
      berriesAvailable={achievements.length > 0}
      withoutAccess={access === 'not_available' ? 'refused' : undefined}
      {...card}
    />
  )
}
