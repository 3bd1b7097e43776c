// Facts on the member that are known before any question. They load with the tabs: no text of the survey belongs here.
import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useMedicalProfile } from '@/features/programs/conditions/useMedicalProfile'
import { getAge } from '@/foundation/dates'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'

/** Under it the server keeps the answers. */
export const SOURCE_TYPE = 'lifestyle_screening_survey'

/** Undefined until the stored answers have loaded. */
export const useHasCompletedLifestyleScreening = () =>
  useMedicalProfile().traits?.some(({ sourceType }) => sourceType === SOURCE_TYPE)

/** The member's children under 3. Undefined until the family has loaded. */
export const useBabies = () =>
  useBeneficiariesQuery(useCurrentUserId()).data?.filter(
    ({ type, birthDate }) => type === 'child' && birthDate && getAge(birthDate) < 3,
  )

/** Undefined until the family has loaded. */
export function useUserHasBaby() {
  const babies = useBabies()
  return babies && babies.length > 0
}

export const useIsPreventionAssessmentRevamp2024 = () =>
  useFeatureFlags().isEnabled('prevention_assessment_revamp_2024')

export const useIsPreventionAssessmentRevamp2024ShouldSkipIntro = () =>
  useFeatureFlags().isEnabled('prevention_assessment_revamp_2024_skip_intro')
