// The exemption that an employee confirms in the app. What only web pages do with one stands in the files beside.
import { mutation, orNull, query, url, type Id } from '../../core'
import { exemptionShape, type ExemptionToConfirm } from '../records/company'
import type { User } from '../records/user'

export const useExemptionQuery = query((exemptionId: Id) => ({
  key: ['useExemptionQuery', { exemptionId }, 'Exemption'],
  get: url<ExemptionToConfirm>`/exemptions/${exemptionId}`,
  shape: exemptionShape,
}))

/** Null for an employee who has signed none. */
export const useCurrentExemptionQuery = query((userId: Id) => ({
  key: ['useCurrentExemptionQuery', { userId }, 'currentExemption'],
  get: url<Pick<User, 'id'> & { currentExemption?: ExemptionToConfirm | null }>`/users/${userId}`,
  expands: ['currentExemption'],
  shape: { id: 'number', 'currentExemption?': exemptionShape },
  pick: (user) => user.currentExemption,
  pickedShape: orNull(exemptionShape),
}))

/** For an exempted employee whom we cover elsewhere: the server writes the proof itself. */
export const useGenerateExemptionJustificationMutation = mutation({
  ifLost: 'again',
  send: ({ exemptionId }: { exemptionId: Id }, { api }) =>
    api.post(url`/exemptions/${exemptionId}/generate_justification`),
  refresh: 'all',
  waits: true,
})
