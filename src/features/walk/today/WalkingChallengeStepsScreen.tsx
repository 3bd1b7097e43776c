import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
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
  const { authorizationStatus, isLoading } = useHealthAuthorization()
  const { onCloseWalk } = useWalkingChallengeContext()
  const isFocused = useIsFocused()
  const [isAnswered, setIsAnswered] = useState(false)
  const wasAsked = useRef(false)

  const mustJoin = player.data !== undefined && !startDate
  // After a refusal some phones say "unknown" again.
  const mustAsk = startDate && !isLoading && authorizationStatus === 'unknown' && !isAnswered

  const join = useLatest(() => {
    logger.info('Redirecting to walking challenge splash screen from steps screen')
    navigation.replace('WalkingChallengeSplashScreen')
  })
  const ask = useLatest(() => {
    if (wasAsked.current) return
    wasAsked.current = true
    const callbacks = keepCallbacks({
      onAnswer(hasAnswered: boolean) {
        if (!hasAnswered) return onCloseWalk()
        setIsAnswered(true)
        navigation.goBack()
      },
    })
    navigation.navigate('WalkingChallengeAuthorizationModal', { callbacks })
  })
  // What another screen covers would replace that one.
  useEffect(() => {
    if (isFocused && mustJoin) join.current()
    if (isFocused && mustAsk) ask.current()
  }, [isFocused, mustJoin, mustAsk, join, ask])

  if (!startDate || isLoading || mustAsk) return <PendingPage queries={[player]} />
  return <WalkingChallengeStepsScreenWithPerm startDate={startDate} open={navigation.navigate} />
}
