import { StackActions } from '@react-navigation/native'
import { useCallback, useDeferredValue, useEffect, useMemo, useRef, useState } from 'react'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { useLatest } from '@/foundation/hooks'
import { NOWHERE } from '@/platform/settings'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useFrConfig } from '../../../config'
import type { FrScreen } from '../../../typed'
import { yearsBetweenEyeCheckups } from '../screening/survey/appointments'
import { EyeTestContext, type EyeTest } from './context'
import { isReplaced, isUnderWay, stepAfter, type DistanceSetup } from './steps'
import { getAcuitySounds } from './sounds/instructions'
import { useEyeProfile } from './useEyeProfile'
import { useStack } from './useStack'

interface Run {
  distanceSetup: DistanceSetup
  hasSeenTutorial: boolean
  hasPassed?: boolean
}
const newRun: Run = { distanceSetup: 'heelToToe', hasSeenTutorial: false }

/** The test with what its steps share. All of it ends with the flow. */
export default function EyeTestNavigator({ navigation, route: { key } }: FrScreen<'EyecareAcuity'>) {
  const { isEnabled } = useFeatureFlags()
  const { isLoading, profile, latest: latestProfile, answer, forget } = useEyeProfile()
  const user = useCurrentUser()
  const stack = useStack()
  // The route is told of its steps only if they come after its own first drawing. At a second visit nothing has to
  // load before them, and `stack` would find none.
  const isOpen = useDeferredValue(true, false)
  const close = useLatest(useCloseScreen())

  // A step stores what it has learnt and goes on in the same press, before anything is drawn again.
  const newest = useRef(newRun)
  const [run, setRun] = useState(newRun)
  const change = useCallback((changed: Partial<Run>) => {
    newest.current = { ...newest.current, ...changed }
    setRun(newest.current)
  }, [])

  // The letters are pictures of the insurer's. A build that doesn't know where they lie shows the E to everybody.
  const hasLetters = !useFrConfig().ASSET_HOST.startsWith(NOWHERE)
  const isRotatingE = isEnabled('eyecare_acuity_rotating_e') || !hasLetters
  const hasHeelToToeStory = isEnabled('eyecare_acuity_story_heel_to_toe')

  // The first instruction has to start at once.
  useEffect(() => void getAcuitySounds(), [])

  const test = useMemo<EyeTest>(
    () => ({
      distanceSetupType: run.distanceSetup,
      setDistanceSetupType: (distanceSetup) => change({ distanceSetup }),
      distanceSetupTutorialSeen: run.hasSeenTutorial,
      setDistanceSetupTutorialSeen: (hasSeenTutorial) => change({ hasSeenTutorial }),
      isLoadingMedicalProfile: isLoading,
      medicalProfile: profile,
      userNeedsYearlyCheckup: yearsBetweenEyeCheckups(user, profile) === 1,
      answerMedicalTraits: answer,
      resetMedicalTraits: forget,
      hasPassed: run.hasPassed,
      setHasPassed: (hasPassed) => change({ hasPassed }),

      goOn(from) {
        if (stack.front() !== from) return
        const facts = { ...newest.current, profile: latestProfile(), isRotatingE, hasHeelToToeStory }
        const next = stepAfter(from, facts)
        if (!isUnderWay(next)) stack.endWith(next)
        else if (isReplaced(from)) stack.replace(next)
        else stack.open(next)
      },
      leave: () => void close.current(),
      fail() {
        const front = stack.front()
        if (front && isUnderWay(front)) stack.endWith('AcuityError')
      },
      restart: () => stack.open('AcuityIntroduction'),
      findOphthalmologist: () =>
        navigation.dispatch({
          ...StackActions.replace('KivoMap', { tag: 'Ophtalmo' }),
          source: key,
          target: navigation.getState().key,
        }),
    }),
    [
      run,
      change,
      isLoading,
      user,
      profile,
      latestProfile,
      answer,
      forget,
      isRotatingE,
      hasHeelToToeStory,
      stack,
      close,
      navigation,
      key,
    ],
  )

  return <EyeTestContext value={test}>{isOpen && <Stack />}</EyeTestContext>
}
