import type { BeDependent } from '@/api-sdk/be/records/family'
import type { ReimbursementReasonItem } from '@/api-sdk/be/records/reimbursementReason'
import { RequestType } from '@/api-sdk/be/records/reimbursementRequest'
import { isSameId, type Id } from '@/api-sdk/core'
import { hasActiveDependents } from '../coverage/delays/delays'
import type { ClaimStart } from './feature'

/**
 * The person, when there is nothing to ask: the only one, or the one whom the caller names.
 * One whose cover starts later is never taken, but counts: the question shows from when.
 */
export function onlyPerson(people: readonly BeDependent[], today: string, namedId?: Id) {
  const named = people.filter(({ user }) => namedId === undefined || isSameId(user.id, namedId))
  return named.length === 1 && hasActiveDependents(named, today) ? named[0]?.user.id : undefined
}

export const afterPerson = (requestType: RequestType | undefined) =>
  requestType === RequestType.Quote ? 'DentalQuoteDocuments' : 'ReimbursementReasonChoice'

export const firstStep = ({ beneficiaryId, requestType }: ClaimStart) =>
  beneficiaryId === undefined ? 'SelectBeneficiaryScreen' : afterPerson(requestType)

export const afterReason = ({ reason }: ReimbursementReasonItem) =>
  reason === 'hospitalization' ? 'HospitalizationReason' : 'GetReimbursed'
