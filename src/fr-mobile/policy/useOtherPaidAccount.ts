import { isSameId, listedSoFar, useCurrentUserId, type Id } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { getSettlementIbanOwnerForChildBeneficiary, isChild } from '../identity/family'
import { isMember } from './isMember'

/**
 * Under whose name the account is on file that gets a child's reimbursements, unless it is the reader's own. Whoever has
 * paid a bill, such as the other parent after a separation, would wait for the money in vain, and a grown-up child would
 * pay back what a parent has received.
 */
export function useOtherPaidAccount(patientId: Id | undefined) {
  const userId = useCurrentUserId()
  const family = listedSoFar(useBeneficiariesQuery(userId).data)
  const child = family.find((one) => isChild(one) && isSameId(one.userId, patientId))
  const owner = child && getSettlementIbanOwnerForChildBeneficiary(child, family)
  const iban = owner?.currentSettlementIban?.iban
  const me = family.find((one) => isMember(one, userId))
  // A child may have a parent's account on file as their own.
  const isMine = owner === me || (me && !isChild(me) && iban === me.currentSettlementIban?.iban)
  return iban && !isMine ? owner.firstName : undefined
}
