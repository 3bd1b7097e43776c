import { useCreateBeneficiaryMutation } from '@/api-sdk/fr/beneficiary/creation'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { policyIsAni } from '../../../../policy/policyRules'
import type { TmpBeneficiary } from '../../../../store/tmpBeneficiary'

export function useEnroll() {
  const creation = useCreateBeneficiaryMutation({ gcTime: 0 })
  return async (policy: Policy, tmpBeneficiary: TmpBeneficiary) => {
    const isPortability = policyIsAni(policy)
    return creation.mutateAsync({ policyId: policy.id, isPortability, tmpBeneficiary })
  }
}
