import { useCallback, useMemo, useRef, useState } from 'react'
import { listedSoFar } from '@/api-sdk/core'
import {
  useMedicalProfileCollectedTraitsQuery,
  useMedicalProfileMedicalTraitsMutation,
} from '@/api-sdk/fr/medicalProfile'
import type { MedicalProfileTrait } from '@/api-sdk/core/enums/medicalProfileTrait'
import { useStoredBoolean } from '@/foundation/stored'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useT } from '../../../typed'
import type { EyeProfile } from './steps'

const SOURCE_TYPE = 'eyecare_acuity_survey'

/** For staff: the test asks everything, and sends no answer. */
export const BYPASS_KEY = 'ACUITY_BYPASS_MEDICAL_PROFILE'

/** What the server knows of the member's eyes, with this run's answers over it. */
export function useEyeProfile() {
  const t = useT()
  const [isBypassed = false] = useStoredBoolean(BYPASS_KEY)
  const stored = useMedicalProfileCollectedTraitsQuery({ enabled: !isBypassed })
  const { mutate: send } = useMedicalProfileMedicalTraitsMutation({
    onError: (error) => tellFailure(error, t('eyecare:answerNotSaved')),
  })

  const known = useMemo<EyeProfile>(() => {
    const traits = isBypassed ? [] : listedSoFar(stored.data)
    return Object.fromEntries(
      traits.map(({ trait, properties: { value } }) => [
        trait,
        typeof value === 'boolean' ? value : undefined,
      ]),
    )
  }, [isBypassed, stored.data])

  // One that is undefined was taken back, and hides what is stored. A step answers and goes on in the same press,
  // before anything is drawn again.
  const newest = useRef<EyeProfile>({})
  const [answers, setAnswers] = useState<EyeProfile>({})
  /** What this run has answered, also if it was taken back. */
  const sent = useRef<string[]>([])
  const keep = useCallback((changed: EyeProfile) => {
    newest.current = { ...newest.current, ...changed }
    setAnswers(newest.current)
  }, [])

  return useMemo(
    () => ({
      isLoading: stored.isLoading,
      profile: { ...known, ...answers },
      latest: () => ({ ...known, ...newest.current }),
      answer(chosen: readonly MedicalProfileTrait[], asked: readonly MedicalProfileTrait[]) {
        const given = Object.fromEntries(asked.map((trait) => [trait, chosen.includes(trait)]))
        keep(given)
        // A question that was taken back may not be asked again after this answer, and the server still has the first.
        const takenBack = sent.current.filter((trait) => newest.current[trait] === undefined)
        sent.current = [...sent.current, ...asked]
        const medicalProfile = { ...Object.fromEntries(takenBack.map((trait) => [trait, null])), ...given }
        if (!isBypassed) send({ medicalProfile, sourceType: SOURCE_TYPE })
      },
      forget: (asked: readonly MedicalProfileTrait[]) =>
        keep(Object.fromEntries(asked.map((trait) => [trait, undefined]))),
    }),
    [isBypassed, stored.isLoading, known, answers, keep, send],
  )
}
