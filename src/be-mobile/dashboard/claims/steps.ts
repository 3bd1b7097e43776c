import type { BeDependent } from '@/api-sdk/be/records/family'
import type { ReimbursementReasonItem } from '@/api-sdk/be/records/reimbursementReason'
import { RequestType } from '@/api-sdk/be/records/reimbursementRequest'
import { hasActiveDependents } from '../coverage/delays/delays'
import type { ClaimStart } from './feature'

/** The person, when there is nothing to ask. One whose cover starts later counts: the question shows from when. */
export const onlyPerson = (people: readonly BeDependent[]) =>
  people.length === 1 && hasActiveDependents(people) ? people[0]?.user.id : undefined

export const afterPerson = (requestType: RequestType | undefined) =>
  requestType === RequestType.Quote ? 'DentalQuoteDocuments' : 'ReimbursementReasonChoice'

export const firstStep = ({ beneficiaryId, requestType }: ClaimStart) =>
  beneficiaryId === undefined ? 'SelectBeneficiaryScreen' : afterPerson(requestType)

export const afterReason = ({ reason }: ReimbursementReasonItem) =>
  reason === 'hospitalization' ? 'HospitalizationReason' : 'GetReimbursed'
