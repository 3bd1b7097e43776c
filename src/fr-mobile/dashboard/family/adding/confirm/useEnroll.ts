import { useApiSdk, useCurrentUserId } from '@/api-sdk/core'
import { sendOrFind } from '@/api-sdk/core/sendAndCheck'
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

  return (policy: Policy, tmpBeneficiary: TmpBeneficiary) =>
    sendOrFind<CreatedBeneficiary>(
      () => creation.mutateAsync({ policyId: policy.id, isPortability: policyIsAni(policy), tmpBeneficiary }),
      async () => {
        const family = await useBeneficiariesQuery.fetch(sdk, userId)
        return findNewcomer(getNonEndedNorCancelledBeneficiaries(family), tmpBeneficiary, policy)
      },
    )
}
