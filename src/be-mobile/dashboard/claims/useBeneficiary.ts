/*
 * Gathers what is known about the person in the claim: their record, their first name and the
 * state of their cover. The id comes from the claim and is returned even when no record matches
 * it.
 */
import { useFlexbenInfoQuery, useHealthCoverageQuery } from '@/api-sdk/be/cover'
import { isSameId } from '@/api-sdk/core'
import { useToday } from '@/foundation/today'
import { usePeopleToClaimFor } from '../../member/forWhom'
import { useCoverEnd } from '../../member/useCoverEnd'
import { isWaitingPeriodActive } from '../coverage/delays/delays'
import { useClaim } from './context'

type CoverageContext = 'ended' | 'on_hold' | 'waiting_period' | undefined

/** What the steps say about the chosen person. A claim can be sent without any of it. */
export function useBeneficiary() {
  const { beneficiaryId } = useClaim().claim
  const today = useToday()
  const people = usePeopleToClaimFor({ refetchOnMount: false })
  const cover = useHealthCoverageQuery(beneficiaryId)
  const flexben = useFlexbenInfoQuery(beneficiaryId)
  const { lastDay, mayHaveEnded } = useCoverEnd()

  // The order ranks the states: a cover that has ended and is also on hold gives 'ended'. Data
  // that isn't there yet counts as no state.
  function coverageContext(): CoverageContext {
    if (lastDay && mayHaveEnded) return 'ended'
    if (flexben.data?.isFlexbenCoverageOnHold) return 'on_hold'
    return isWaitingPeriodActive(cover.data?.waitingPeriod, today) ? 'waiting_period' : undefined
  }

  const person = people.data?.find(({ user }) => isSameId(user.id, beneficiaryId))
  // A query that failed counts as fetched, so isLoading ends even when its data never came.
  return {
    beneficiaryId,
    person,
    firstName: person?.user.firstName,
    coverageContext: coverageContext(),
    isLoading: !(cover.data || cover.isFetched) || !(flexben.data || flexben.isFetched),
  }
}
