import { orNull, query, url, type Id } from '../../core'
import { exemptionShape, type ExemptionToConfirm } from '../records/company'
import type { User } from '../records/user'

/** Null for an employee who has signed none. */
export const useCurrentExemptionQuery = query((userId: Id) => ({
  key: ['useCurrentExemptionQuery', { userId }, 'currentExemption'],
  get: url<Pick<User, 'id'> & { currentExemption?: ExemptionToConfirm | null }>`/users/${userId}`,
  expands: ['currentExemption'],
  shape: { id: 'number', 'currentExemption?': exemptionShape },
  pick: (user) => user.currentExemption,
  pickedShape: orNull(exemptionShape),
}))
