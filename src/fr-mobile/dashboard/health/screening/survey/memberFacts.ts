// Facts on the member that are known before any question. They load with the tabs: no text of the survey belongs here.
import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useMedicalProfile } from '@/features/programs/conditions/useMedicalProfile'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { getBabies } from '../../../../identity/family'
import { getOwnChildren } from '../../../../policy/ownChildren'

/** Under it the server keeps the answers. */
export const SOURCE_TYPE = 'lifestyle_screening_survey'

/** Undefined until the stored answers have loaded. */
export const useHasCompletedLifestyleScreening = () =>
  useMedicalProfile().traits?.some(({ sourceType }) => sourceType === SOURCE_TYPE)

/** The member's children under 3, without those who have left the cover. Undefined until the family has loaded. */
export function useBabies() {
  const userId = useCurrentUserId()
  const family = useBeneficiariesQuery(userId).data
  return family && getBabies(getOwnChildren(family, userId))
}

/** Undefined until the family has loaded. */
export function useUserHasBaby() {
  const babies = useBabies()
  return babies && babies.length > 0
}

export const useIsPreventionAssessmentRevamp2024 = () =>
  useFeatureFlags().isEnabled('prevention_assessment_revamp_2024')

export const useIsPreventionAssessmentRevamp2024ShouldSkipIntro = () =>
  useFeatureFlags().isEnabled('prevention_assessment_revamp_2024_skip_intro')
