import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useCurrentUserStateQuery } from '@/api-sdk/fr/insurance/userStates'
import { useNonEndedNorCancelledBeneficiariesQuery } from '../../../pricing/household/useNonEndedNorCancelledBeneficiariesQuery'
import { useTmpBeneficiary } from '../../../store/tmpBeneficiary'
import { findLeaving, findNewcomer, identityOf } from './steps'

export const usePolicyId = () => useCurrentUserStateQuery(useCurrentUserId()).data.currentUserState?.policyId

/** The flow opens once they are known. */
export const useCoveredFamily = () =>
  listedSoFar(useNonEndedNorCancelledBeneficiariesQuery(useCurrentUserId()).data)

function useFamilyOnPolicy() {
  const policy = useUserPolicyQuery(useCurrentUserId()).data
  return { family: useCoveredFamily(), policy }
}

/** The person who is being added, as soon as they are covered. */
export function useNewcomer() {
  const { family, policy } = useFamilyOnPolicy()
  return findNewcomer(family, useTmpBeneficiary(), policy)
}

/** Gives a function that finds somebody who is covered still, and whose removal is planned. */
export function useFindLeaving() {
  const { family, policy } = useFamilyOnPolicy()
  return (person: Parameters<typeof identityOf>[0]) => findLeaving(family, person, policy)
}

/** Whether they were on the policy before: their number is known then, and only support brings them back. */
export const useWasCovered = (person: Parameters<typeof identityOf>[0]) =>
  listedSoFar(useBeneficiariesQuery(useCurrentUserId()).data).some(
    (one) => one.isEnded && identityOf(one) === identityOf(person),
  )

/** What is paid by card for that person. One premium is due until they are covered, whatever its price is by then. */
export const useFirstPremium = () => ({
  purpose: `first-premium-${identityOf(useTmpBeneficiary())}`,
  owed: useNewcomer() ? 0 : 1,
})
