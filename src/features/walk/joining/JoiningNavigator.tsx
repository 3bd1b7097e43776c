import { useMemo } from 'react'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { useWalkingChallengeContext } from '../context'
import type { WalkScreen } from '../typed'
import { JoiningContext } from './context'
import { stepAfter, type Choice, type Step } from './steps'

export default function JoiningNavigator({ navigation, route }: WalkScreen<'WalkingChallengeSplashScreen'>) {
  const isActivationV2 = useWalkingChallengeContext().isActivationV2Enabled === true
  const referralCode = route.params?.referralCode
  const joining = useMemo(
    () => ({
      referralCode,
      goOn(from: Step, choice?: Choice) {
        const next = stepAfter(from, { isActivationV2 }, choice)
        if (next) navigation.navigate(next)
        else navigation.replace('WalkingChallengeStepsScreen')
      },
    }),
    [isActivationV2, navigation, referralCode],
  )
  return (
    <JoiningContext value={joining}>
      <Stack />
    </JoiningContext>
  )
}
