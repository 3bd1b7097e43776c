import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useLatest } from '@/foundation/hooks'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useWalkingChallengeContext } from '../context'
import { logger } from '../logger'
import { useWalkStartDate } from '../progress/useWalkStartDate'
import { useHealthAuthorization } from '../steps/useHealthAuthorization'
import type { WalkScreen } from '../typed'
import { WalkingChallengeStepsScreenWithPerm } from './WalkingChallengeStepsScreenWithPerm'

/** Only for those who have joined, and only once the phone was asked for its steps. */
export default function WalkingChallengeStepsScreen({
  navigation,
}: WalkScreen<'WalkingChallengeStepsScreen'>) {
  const { startDate, player } = useWalkStartDate()
  const { authorizationStatus, isLoading, wasAnswered } = useHealthAuthorization()
  const { onCloseWalk } = useWalkingChallengeContext()
  const isFocused = useIsFocused()

  const mustJoin = player.data !== undefined && !startDate
  const mustAsk = startDate && !isLoading && authorizationStatus === 'unknown' && !wasAnswered

  const join = useLatest(() => {
    logger.info('Redirecting to walking challenge splash screen from steps screen')
    navigation.replace('WalkingChallengeSplashScreen')
  })
  const ask = useLatest(() => {
    const callbacks = keepCallbacks({
      onAnswer(hasAnswered: boolean) {
        if (hasAnswered) navigation.goBack()
        else onCloseWalk()
      },
    })
    navigation.navigate('WalkingChallengeAuthorizationModal', { callbacks })
  })
  // What another screen covers would replace that one. A link can take the question away unanswered: it is asked again.
  useEffect(() => {
    if (isFocused && mustJoin) join.current()
    if (isFocused && mustAsk) ask.current()
  }, [isFocused, mustJoin, mustAsk, join, ask])

  if (!startDate || isLoading || mustAsk) return <PendingPage queries={[player]} />
  return <WalkingChallengeStepsScreenWithPerm startDate={startDate} open={navigation.navigate} />
}
