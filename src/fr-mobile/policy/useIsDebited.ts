import { useCurrentUserId } from '@/api-sdk/core'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { usePolicyOptionSettingsQuery, useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useIndexedUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import { isPrimary } from './enrollment'
import { isAccountDebited } from './payers'
import { getHeldOption } from './policyOptions'
import { usePayers } from './usePayers'

/** Whether premiums are taken from the member's account. It holds as long as an answer is missing. */
export function useIsDebited() {
  const userId = useCurrentUserId()
  const profile = useInsuranceProfileQuery(userId)
  const policy = useUserPolicyQuery(userId)
  const option = usePolicyOptionSettingsQuery(policy.data?.id)
  const payers = usePayers(policy.data)
  // It goes on beside a company's cover, also a partner's, until it is ended.
  const ownContract = useIndexedUserStatesQuery(userId).data.byStatusAndType.active.individual[0]

  // A relative pays for nobody.
  const isHolder = !profile.data || isPrimary(profile.data)
  // Whoever has given up an option before signing for it has nothing left to sign.
  const hasOption = !option.data || Boolean(getHeldOption(option.data))
  return {
    isDebited:
      Boolean(ownContract) || (isHolder && (!payers.data || isAccountDebited(payers.data, hasOption))),
    isLoading: [profile, policy, option, ...payers.queries].some((query) => query.isLoading),
  }
}
