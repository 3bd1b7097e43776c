import { mutation, query, url, type Id } from '../../core'
import { QueryKeyTag } from '../keys'
import { beneficiaryShape, type Beneficiary } from '../records/insuranceProfile'

/** The household, with the member. */
export const useBeneficiariesQuery = query((userId: Id) => ({
  key: [QueryKeyTag.InsuranceApi, { userId }, 'beneficiaries'],
  get: url<Beneficiary[]>`/users/${userId}/beneficiaries`,
  shape: [beneficiaryShape],
}))

export const useBeneficiariesFromPolicyQuery = query((policyId: Id) => ({
  key: [{ policyId }, 'beneficiaries-from-policy'],
  get: url<Beneficiary[]>`/policies/${policyId}/beneficiaries`,
  shape: [beneficiaryShape],
}))

export const useSuggestedBeneficiariesFromPolicyQuery = query((policyId: Id) => ({
  key: [{ policyId }, 'suggested-beneficiaries-from-policy'],
  get: url<Beneficiary[]>`/policies/${policyId}/suggested-beneficiaries`,
  shape: [beneficiaryShape],
}))

export const useBeneficiaryAuthorizationQuery = query((policyId: Id) => ({
  key: ['policies', policyId, 'beneficiaryAuthorization'],
  get: url`/policies/${policyId}/beneficiary_authorization`,
  shape: 'unknown',
}))

interface Invitation {
  policyId: Id
  data: { beneficiaryEnrollmentId: Id; beneficiaryInviteEmail: string }
}

export const useInviteBeneficiaryFromPolicyMutation = mutation({
  send: ({ policyId, data }: Invitation, { api }) =>
    api.post(url`/policies/${policyId}/invite-beneficiary`, {
      beneficiary_enrollment_id: data.beneficiaryEnrollmentId,
      beneficiary_invite_email: data.beneficiaryInviteEmail,
    }),
  refresh: 'all',
  waits: true,
})
