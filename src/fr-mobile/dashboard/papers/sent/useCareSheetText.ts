import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { getNonEndedNorCancelledBeneficiaries } from '../../../identity/family'
import { useAreCaresTold } from './unneededDocuments'

/** The text about a treatment form, which only the health fund can use. Without people it may be for any of the family. */
export function useCareSheetText(people?: readonly number[]) {
  const family = useBeneficiariesQuery(useCurrentUserId()).data
  const everybody = family && getNonEndedNorCancelledBeneficiaries(family)
  const ids = people?.length ? people : everybody?.map(({ insuranceProfileId }) => insuranceProfileId)
  const isLinked = useAreCaresTold(ids ?? [])
  return `frShared:postCareActionsScreenV2.feuilleDeSoinsNotNeeded.${isLinked ? 'textLinked' : 'text'}` as const
}
