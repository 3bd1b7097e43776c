import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { getSettlementIbanOwnerForChildBeneficiary, isChild } from '../identity/family'
import { isMember } from './isMember'

/** The parent whose account gets the member's reimbursements: a child with a login may have none of their own. */
export function useReimbursedParent() {
  const userId = useCurrentUserId()
  const family = useBeneficiariesQuery(userId).data
  const me = family?.find((person) => isMember(person, userId))
  if (!family || !me || !isChild(me)) return undefined
  const owner = getSettlementIbanOwnerForChildBeneficiary(me, family)
  return owner === me ? undefined : owner
}
