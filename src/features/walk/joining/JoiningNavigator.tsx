import { StackActions } from '@react-navigation/native'
import { useMemo, useState } from 'react'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import type { BriskDates } from '../brisk/briskWalks'
import { useWalkingChallengeContext } from '../context'
import type { WalkScreen } from '../typed'
import { JoiningContext } from './context'
import { isShownOnce, stepAfter, type Choice, type Step } from './steps'

export default function JoiningNavigator({ navigation, route }: WalkScreen<'WalkingChallengeSplashScreen'>) {
  const isActivationV2 = useWalkingChallengeContext().isActivationV2Enabled === true
  const referralCode = route.params?.referralCode
  const { key } = route
  const [firstChallenge, setFirstChallenge] = useState<BriskDates>()

  const joining = useMemo(() => {
    function lead(from: Step, choice: Choice | undefined, staysOpen: boolean) {
      const { routes, index } = navigation.getState()
      const flow = routes[index]
      const page = flow?.state?.routes.at(-1)
      if (flow?.key !== key || page?.name !== from) return
      const next = stepAfter(from, { isActivationV2 }, choice)
      // It takes the place of joining, and of what lies between the two when the steps screen is open already.
      if (!next) navigation.popTo('WalkingChallengeStepsScreen')
      else if (staysOpen) navigation.navigate(next)
      else navigation.dispatch({ ...StackActions.popTo(next), source: page.key, target: flow.state?.key })
    }
    return {
      referralCode,
      firstChallenge,
      setFirstChallenge,
      goOn: (from: Step, choice?: Choice) => lead(from, choice, !isShownOnce(from)),
      leaveOut: (step: Step) => lead(step, 'later', false),
      askForSteps(onAnswered: () => void) {
        const callbacks = keepCallbacks({
          onAnswer(isAnswered: boolean) {
            // The member may have closed the sheet while the phone was asking.
            if (!navigation.isFocused()) navigation.goBack()
            if (isAnswered) onAnswered()
          },
        })
        navigation.navigate('WalkingChallengeAuthorizationModal', { callbacks })
      },
    }
  }, [isActivationV2, firstChallenge, key, navigation, referralCode])

  return (
    <JoiningContext value={joining}>
      <Stack />
    </JoiningContext>
  )
}
