import { useCurrentUserId } from '@/api-sdk/core'
import { POLICY_STATUS } from '@/api-sdk/fr/enums/policies'
import { usePolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useCurrentUserStateQuery } from '@/api-sdk/fr/insurance/userStates'
import { Screen } from '@/design-system'
import { useToday } from '@/foundation/today'
import { getPolicyStatus } from '../../policy/policyRules'
import { useT, type Open } from '../../typed'

/** Says that the cover hasn't started yet, or has ended. */
export function usePolicyBanner(open: Open) {
  const t = useT()
  const { currentUserState } = useCurrentUserStateQuery(useCurrentUserId()).data
  const { data: policy } = usePolicyQuery(currentUserState?.policyId)
  const status = getPolicyStatus(policy, useToday())

  const banner = (color: 'action' | 'negative', title: string, onPress?: () => void) => (
    <Screen.Banner color={color} title={title} icon="RoundedHelp" onPress={onPress} />
  )
  if (status === POLICY_STATUS.willStart) {
    const title = t('app:policyBanner.title.startDate', { startDate: policy?.startDate })
    return banner('action', title, open('PolicyNotStartedHelp'))
  }
  if (status === POLICY_STATUS.ended && policy?.endDate) {
    return banner(
      'negative',
      t('app:policyBanner.title.endDate', { endDate: policy.endDate }),
      open('PolicyEndedHelp'),
    )
  }
  return undefined
}
