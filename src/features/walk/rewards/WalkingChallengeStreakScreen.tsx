import { useEffect } from 'react'
import { Emoji } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useIsSeen } from '@/shared/health-content/exercises/useIsSeen'
import { useT, type WalkScreen } from '../typed'
import { GamificationSuccessScreenBase } from './GamificationSuccessScreenBase'

const PARTICLES_A_DAY = 20

export default function WalkingChallengeStreakScreen({
  navigation,
  route,
}: WalkScreen<'WalkingChallengeStreakScreen'>) {
  const t = useT()
  const { streak } = route.params
  const { trackEvent } = useTracking()
  const isSeen = useIsSeen()
  useEffect(() => {
    if (!isSeen) return
    trackEvent({ name: 'component_loaded', properties: { name: 'walk_streak_display', item: { streak } } })
  }, [isSeen, streak, trackEvent])

  return (
    <GamificationSuccessScreenBase
      amount={streak}
      amountColor="$orange700"
      backgroundGradient="yellow-to-orange-fullscreen"
      duration={3000}
      onComplete={() => navigation.popTo('WalkingChallengeStepsScreen')}
      particleCount={streak * PARTICLES_A_DAY}
      particleNode={<Emoji visual="🔥" size={60} />}
      title={t('walkingChallenge:streakScreen.title', { count: streak })}
      subtitle={t('walkingChallenge:streakScreen.subtitle')}
    />
  )
}
