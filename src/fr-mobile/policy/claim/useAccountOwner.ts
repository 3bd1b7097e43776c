import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import type { ReimbursementDetail } from '@/api-sdk/fr/records/careEvent'
import { isChild } from '../../identity/family'
import { isMember } from '../isMember'

/**
 * Tells under whose name a payment's account is on file, unless it is the reader's own. Whoever has paid a child's bill would
 * wait for it on theirs.
 */
export function useAccountOwner() {
  const userId = useCurrentUserId()
  const family = listedSoFar(useBeneficiariesQuery(userId).data)
  // A child may have a parent's account on file.
  const inOrder = [...family].sort((a, b) => Number(isChild(a)) - Number(isChild(b)))
  return (payment: ReimbursementDetail['payment']) => {
    const end = payment?.ibanEnd
    const owners = inOrder.filter((one) => end && one.currentSettlementIban?.iban.endsWith(end))
    return owners.some((one) => isMember(one, userId)) ? undefined : owners[0]?.firstName
  }
}
