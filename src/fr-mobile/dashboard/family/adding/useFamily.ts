import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { unconfirmed, useUnconfirmed } from '@/foundation/unconfirmed'
import { useIsAwaited } from '@/shared/common-mobile/payments/useCardPayment'
import { isChild } from '../../../identity/family'
import { useFormerFamilies } from '../../../policy/useFormerFamilies'
import { useInsuredState } from '../../../policy/useInsuredState'
import { useNonEndedNorCancelledBeneficiariesQuery } from '../../../pricing/household/useNonEndedNorCancelledBeneficiariesQuery'
import { useTmpBeneficiary } from '../../../store/tmpBeneficiary'
import { needsSupportToComeBack } from './comeBack'
import { findLeaving, findNewcomer, identityOf } from './steps'

export const usePolicyId = () => useInsuredState(useCurrentUserId()).data?.policyId

/** The flow opens once they are known. */
export const useCoveredFamily = () =>
  listedSoFar(useNonEndedNorCancelledBeneficiariesQuery(useCurrentUserId()).data)

function useFamilyOnPolicy() {
  const policy = useUserPolicyQuery(useCurrentUserId()).data
  return { family: useCoveredFamily(), policy }
}

/** Gives a function that finds somebody who is covered, or will be, and isn't leaving. */
export function useFindNewcomer() {
  const { family, policy } = useFamilyOnPolicy()
  return (person: Parameters<typeof identityOf>[0]) => findNewcomer(family, person, policy)
}

/** The person who is being added, as soon as they are covered. */
export const useNewcomer = () => useFindNewcomer()(useTmpBeneficiary())

/** Gives a function that finds somebody who is covered still, and whose removal is planned. */
export function useFindLeaving() {
  const { family, policy } = useFamilyOnPolicy()
  return (person: Parameters<typeof identityOf>[0]) => findLeaving(family, person, policy)
}

/**
 * Gives a function that finds out whether a child was insured with the member before, on this policy or on that of a job
 * before, so that only support can bring them back.
 */
export function useWasCovered() {
  const left = listedSoFar(useBeneficiariesQuery(useCurrentUserId()).data).filter(
    (one) => one.isEnded && isChild(one),
  )
  const leftBehind = useFormerFamilies()
    .flatMap(({ isActive, people }) => (isActive ? [] : people))
    .filter(needsSupportToComeBack)
  return (person: Parameters<typeof identityOf>[0]) =>
    [...left, ...leftBehind].some((one) => identityOf(one) === identityOf(person))
}

/** Under this name the memory of unconfirmed things holds for whom a first premium is paid. */
const JOINS = 'joins'

/**
 * What is paid by card for somebody who joins. The server then enrols whomever the saved form names. So a policy has one
 * such payment at a time, also when a name is corrected, and the next person waits until the one before is covered.
 */
export function useFirstPremium() {
  const purpose = `first-premium-${usePolicyId()}`
  const person = identityOf(useTmpBeneficiary())
  const family = useBeneficiariesQuery(useCurrentUserId())
  // Nothing names the sum that is due, but the family's list grows once the server has heard of the payment. Whoever has
  // left stays on it, so nobody's last day passes for that.
  const debt = { purpose, owed: family.data?.length }
  const isAwaited = useIsAwaited(debt)
  const isTheirs = useUnconfirmed(JOINS, purpose) === person
  return {
    debt,
    isPaid: isAwaited && isTheirs,
    isAwaitedForOther: isAwaited && !isTheirs,
    noteWhoJoins: () => unconfirmed.note(JOINS, purpose, person),
    /** For the moment at which a payment has ended: it may be that of an earlier visit. */
    isWhoJoins: () => unconfirmed.read(JOINS, purpose) === person,
  }
}
