import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { isMember } from './isMember'
import { isCovered } from './policyRules'

/** Whether the signed-in member is covered, or will be. Undefined until it is known. */
export function useIsCovered() {
  const userId = useCurrentUserId()
  const policy = useUserPolicyQuery(userId).data
  const family = useBeneficiariesQuery(userId).data
  if (policy === undefined || !family) return undefined
  const member = family.find((person) => isMember(person, userId))
  return isCovered(policy, member)
}
