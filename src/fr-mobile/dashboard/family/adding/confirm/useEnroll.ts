import { SessionEndedError, useApiSdk, useCurrentUserId } from '@/api-sdk/core'
import { useCreateBeneficiaryMutation, type CreatedBeneficiary } from '@/api-sdk/fr/beneficiary/creation'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { getNonEndedNorCancelledBeneficiaries } from '../../../../identity/family'
import { policyIsAni } from '../../../../policy/policyRules'
import type { TmpBeneficiary } from '../../../../store/tmpBeneficiary'
import { findNewcomer } from '../steps'

/** Adds a person to the policy. When only the answer is lost, the family tells that they have joined. */
export function useEnroll() {
  const sdk = useApiSdk()
  const userId = useCurrentUserId()
  const creation = useCreateBeneficiaryMutation({ gcTime: 0 })

  return async (policy: Policy, tmpBeneficiary: TmpBeneficiary): Promise<CreatedBeneficiary> => {
    try {
      const isPortability = policyIsAni(policy)
      return await creation.mutateAsync({ policyId: policy.id, isPortability, tmpBeneficiary })
    } catch (failure) {
      if (failure instanceof SessionEndedError) throw failure
      const family = await useBeneficiariesQuery.fetch(sdk, userId).catch(() => [])
      const added = findNewcomer(getNonEndedNorCancelledBeneficiaries(family), tmpBeneficiary, policy)
      if (!added) throw failure
      return added
    }
  }
}
