import { getFocusedRouteNameFromRoute } from '@react-navigation/native'
import { useCallback, useMemo, useRef, useState } from 'react'
import type { MedicalProfileTrait } from '@/api-sdk/core/enums/medicalProfileTrait'
import {
  useMedicalProfileCollectedTraitsQuery,
  useMedicalProfileMedicalTraitsMutation,
} from '@/api-sdk/fr/medicalProfile'
import { useStoredBoolean } from '@/foundation/stored'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import type { FrScreen } from '../../../typed'
import { EyeTestContext, type EyeTest } from './context'
import {
  isReplaced,
  needsInPersonCheckup,
  stepAfter,
  type DistanceSetup,
  type EyeProfile,
  type Step,
} from './steps'

const SOURCE_TYPE = 'eyecare_acuity_survey'

/** What this run has learnt. An answer that is undefined was taken back, and hides a stored one. */
interface Run {
  answers: Record<string, boolean | undefined>
  distanceSetup: DistanceSetup
  hasSeenTutorial: boolean
  hasPassed?: boolean
}
const newRun: Run = { answers: {}, distanceSetup: 'heelToToe', hasSeenTutorial: false }

/** The test with what its steps share. All of it ends with the flow. */
export default function EyeTestNavigator({ navigation, route }: FrScreen<'EyecareAcuity'>) {
  const { isEnabled } = useFeatureFlags()
  const [isBypassed = false] = useStoredBoolean('ACUITY_BYPASS_MEDICAL_PROFILE')
  const stored = useMedicalProfileCollectedTraitsQuery({ enabled: !isBypassed })
  const { mutate: send } = useMedicalProfileMedicalTraitsMutation()

  // A step stores its answer and goes on at once, so what follows can't wait for the next drawing.
  const latest = useRef(newRun)
  const [run, setRun] = useState(newRun)
  const change = useCallback((changed: Partial<Run>) => {
    latest.current = { ...latest.current, ...changed }
    setRun(latest.current)
  }, [])

  const known = useMemo<EyeProfile>(() => {
    const traits = isBypassed ? [] : (stored.data ?? [])
    return Object.fromEntries(
      traits.flatMap(({ trait, properties: { value } }) =>
        typeof value === 'boolean' ? [[trait, value]] : [],
      ),
    )
  }, [isBypassed, stored.data])
  const medicalProfile = useMemo(() => ({ ...known, ...run.answers }), [known, run.answers])

  const isRotatingE = isEnabled('eyecare_acuity_rotating_e')
  const hasHeelToToeStory = isEnabled('eyecare_acuity_story_heel_to_toe')
  const { key } = route

  const test = useMemo<EyeTest>(() => {
    function isInFront(step: Step) {
      const { routes, index } = navigation.getState()
      const top = routes[index]
      return top?.key === key && (getFocusedRouteNameFromRoute(top) ?? 'AcuityIntroduction') === step
    }
    return {
      distanceSetupType: run.distanceSetup,
      setDistanceSetupType: (distanceSetup) => change({ distanceSetup }),
      distanceSetupTutorialSeen: run.hasSeenTutorial,
      setDistanceSetupTutorialSeen: (hasSeenTutorial) => change({ hasSeenTutorial }),
      isLoadingMedicalProfile: !isBypassed && stored.isPending,
      medicalProfile,
      userNeedsInPersonCheckup: needsInPersonCheckup(medicalProfile),
      answerMedicalTraits(chosen, asked) {
        const given = Object.fromEntries(asked.map((trait) => [trait, chosen.includes(trait)]))
        change({ answers: { ...latest.current.answers, ...given } })
        if (!isBypassed) send({ medicalProfile: given, sourceType: SOURCE_TYPE })
      },
      resetMedicalTraits(asked: readonly MedicalProfileTrait[]) {
        const hidden = Object.fromEntries(asked.map((trait) => [trait, undefined]))
        change({ answers: { ...latest.current.answers, ...hidden } })
      },
      hasPassed: run.hasPassed,
      setHasPassed: (hasPassed) => change({ hasPassed }),
      goOn(from) {
        if (!isInFront(from)) return
        const { answers, distanceSetup, hasSeenTutorial } = latest.current
        const profile = { ...known, ...answers }
        const facts = { profile, isRotatingE, hasHeelToToeStory, distanceSetup, hasSeenTutorial }
        const next = stepAfter(from, facts)
        if (isReplaced(from)) navigation.replace(next)
        else navigation.navigate(next)
      },
      leave: () => navigation.goBack(),
      fail: () => navigation.navigate('AcuityError'),
      restart: () => navigation.navigate('AcuityIntroduction'),
    }
  }, [
    run,
    change,
    known,
    medicalProfile,
    isBypassed,
    stored.isPending,
    isRotatingE,
    hasHeelToToeStory,
    key,
    navigation,
    send,
  ])

  return (
    <EyeTestContext value={test}>
      <Stack />
    </EyeTestContext>
  )
}
