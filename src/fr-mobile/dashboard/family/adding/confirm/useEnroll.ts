import { useCreateBeneficiaryMutation } from '@/api-sdk/fr/beneficiary/creation'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { policyIsAni } from '../../../../policy/policyRules'
import type { TmpBeneficiary } from '../../../../store/tmpBeneficiary'
import { useAddBeneficiaryContext } from '../context'

/** Enrols the person, and lets the flow know. */
export function useEnroll() {
  const creation = useCreateBeneficiaryMutation({ gcTime: 0 })
  const { remember } = useAddBeneficiaryContext()
  return async (policy: Policy, tmpBeneficiary: TmpBeneficiary) => {
    const isPortability = policyIsAni(policy)
    const created = await creation.mutateAsync({ policyId: policy.id, isPortability, tmpBeneficiary })
    remember({ created })
    return created
  }
}
