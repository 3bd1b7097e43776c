import { isSameId, mutation, query, url, type Id } from '../../core'
import { sendBy } from '../../core/mutation'
import { QueryKeyTag } from '../keys'
import { beneficiaryShape, type Beneficiary } from '../records/insuranceProfile'

export const familyOf = (userId: Id) => url<Beneficiary[]>`/users/${userId}/beneficiaries`

const isPast = ({ isEnded, isCancelled }: Beneficiary) => isEnded || isCancelled

/**
 * The household, with the member. Whoever has left and come back is in it twice, and so is somebody whose first addition
 * was cancelled: what holds comes first, so that whoever looks for a person finds that.
 */
export const useBeneficiariesQuery = query((userId: Id) => ({
  key: [QueryKeyTag.InsuranceApi, { userId }, 'beneficiaries'],
  get: familyOf(userId),
  shape: [beneficiaryShape],
  pick: (household) => [...household].sort((a, b) => Number(isPast(a)) - Number(isPast(b))),
  pickedShape: [beneficiaryShape],
}))

const familyOn = (policyId: Id) => url<Beneficiary[]>`/policies/${policyId}/beneficiaries`

export const useBeneficiariesFromPolicyQuery = query((policyId: Id) => ({
  key: [{ policyId }, 'beneficiaries-from-policy'],
  get: familyOn(policyId),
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
}))

interface Invitation {
  policyId: Id
  data: { beneficiaryEnrollmentId: Id; beneficiaryInviteEmail: string }
}

/** Sent again to the address that is on file, it leaves no trace. */
export const useInviteBeneficiaryFromPolicyMutation = mutation({
  send: ({ policyId, data }: Invitation, { api }) =>
    sendBy('unknown', () =>
      api.post(url`/policies/${policyId}/invite-beneficiary`, {
        beneficiary_enrollment_id: data.beneficiaryEnrollmentId,
        beneficiary_invite_email: data.beneficiaryInviteEmail,
      }),
    ),
  ifLost: {
    compare: async ({ policyId, data }, { api }) =>
      (await api.get(familyOn(policyId)))
        .filter(({ id }) => isSameId(id, data.beneficiaryEnrollmentId))
        .map(({ beneficiaryInviteEmail }) => beneficiaryInviteEmail),
  },
  refresh: 'all',
  waits: true,
})
