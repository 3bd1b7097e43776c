import { useCurrentUserId } from '@/api-sdk/core'
import { useGetAvailableCareTypes } from '@/api-sdk/fr/insurance/documentRecognition'
import { useTeletransmissionStatusQuery } from '@/api-sdk/fr/insurance/teletransmission'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { doStatementsCome } from '../../../policy/teletransmission/status'
import { isInsuredElsewhereFirst } from '../../../policy/otherInsurer'

type Flags = Record<'surco' | 'activeTT', boolean>
const isLike = (a: Flags) => (b: Flags) => a.surco === b.surco && a.activeTT === b.activeTT

/**
 * For each person, in order: the cares that they can send papers for, with the papers that each needs. Nothing until it
 * is known whose statements come by themselves.
 */
export function useAvailableCareTypesForBeneficiaries(people: Beneficiary[]) {
  const links = useTeletransmissionStatusQuery({ userId: useCurrentUserId() })
  const flags = people.map((person) => ({
    surco: isInsuredElsewhereFirst(person),
    activeTT: doStatementsCome(person, links.data?.[person.insuranceProfileId]?.status),
  }))
  // People in the same situation share one query.
  const distinct = links.data ? flags.filter((one) => flags.find(isLike(one)) === one) : []
  const results = useGetAvailableCareTypes.many(distinct)
  return flags.map((one) => results[distinct.findIndex(isLike(one))]?.data?.careTypeHubs)
}
