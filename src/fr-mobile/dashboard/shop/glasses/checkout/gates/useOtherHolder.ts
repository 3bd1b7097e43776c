import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { holderOf } from '../../../../../policy/enrollment'
import { isMember } from '../../../../../policy/isMember'

/** The policy's holder, unless it is the member: a relative has no proof that the holder looks for work. */
export function useOtherHolder() {
  const userId = useCurrentUserId()
  const family = useBeneficiariesQuery(userId).data
  const holder = family && holderOf(family)
  return holder && !isMember(holder, userId) ? holder : undefined
}
