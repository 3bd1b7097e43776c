import { useState } from 'react'
import { HStack, Screen, VStack } from '@/design-system'
import { useRefresh } from '@/shared/common-mobile/screens/useRefresh'
import { useRedirectIfNewBadges } from '../badges/useRedirectIfNewBadges'
import { CollectiveChallengeIntroSection } from '../challenge/CollectiveChallengeIntroSection'
import { useNewAchievements } from '../progress/newAchievements'
import { usePreloadAvatars } from '../rewards/avatars/useAvatar'
import { WalkingChallengeBerriesCounter } from '../rewards/WalkingChallengeBerriesCounter'
import { useT, type WalkNavigate } from '../typed'
import { AuthorizationAlert } from './AuthorizationAlert'
import { PlayerProfileAccess } from './PlayerProfileAccess'
import { ProgressVisual } from './ProgressVisual'
import { useAreStepsHidden } from './useAreStepsHidden'
import { useWalkAnswers } from './useWalkAnswers'
import { WalkActivitySection } from './WalkActivitySection'
import { WalkChallengesSection } from './WalkChallengesSection'
import { WalkFeedbackCard } from './WalkFeedbackCard'
import { WalkLeaguesSection } from './WalkLeaguesSection'

interface Props {
  startDate: Date
  open: WalkNavigate
}

/** A walker's day. Each section asks for its own answers, and says by itself when they fail. */
export function WalkingChallengeStepsScreenWithPerm({ startDate, open }: Props) {
  const t = useT()
  const areStepsHidden = useAreStepsHidden()
  const [isAlertClosed, setIsAlertClosed] = useState(false)
  const { achievements } = useNewAchievements()
  const refresh = useRefresh('walk_steps', [useWalkAnswers()])
  usePreloadAvatars()
  useRedirectIfNewBadges(open)

  const collectBerries = () =>
    open('WalkingChallengeBerryScreen', {
      rewards: achievements.map(({ datoAchievement: { code }, count }) => ({ code, count })),
      withCounters: true,
      marksAsViewed: true,
    })

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={t('walkingChallenge:common.KivoWalk')}
        leftItem={<Screen.BackButton />}
        rightItem={
          <HStack gap="$px8" sx={{ alignItems: 'center' }}>
            <WalkingChallengeBerriesCounter open={open} />
            <PlayerProfileAccess open={open} />
          </HStack>
        }
      />
      <Screen.ScrollView {...refresh}>
        <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {areStepsHidden && !isAlertClosed && (
            <AuthorizationAlert onDismiss={() => setIsAlertClosed(true)} />
          )}
          <ProgressVisual berriesAvailable={achievements.length > 0} onCollectBerries={collectBerries} />
          <WalkChallengesSection open={open} />
          <CollectiveChallengeIntroSection open={open} />
          <WalkLeaguesSection open={open} />
          <WalkActivitySection startDate={startDate} />
          <WalkFeedbackCard open={open} />
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
