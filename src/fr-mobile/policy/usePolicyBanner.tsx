import { useCurrentUserId } from '@/api-sdk/core'
import { usePolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { Screen } from '@/design-system'
import { useInsuredState } from './useInsuredState'
import { useMyCoverPeriod } from './useMyCoverPeriod'
import { useOpen, useT } from '../typed'

/** Says that the cover hasn't started yet, or has ended. For the bar of any page that tells what Kivo pays. */
export function usePolicyBanner() {
  const t = useT()
  const open = useOpen()
  const { data: policy } = usePolicyQuery(useInsuredState(useCurrentUserId()).data?.policyId)
  const { firstDay: startDate, lastDay: endDate, state } = useMyCoverPeriod(policy)
  if (!policy || policy.isCancelled) return undefined

  const banner = (color: 'action' | 'negative', title: string, onPress?: () => void) => (
    <Screen.Banner color={color} title={title} icon="RoundedHelp" onPress={onPress} />
  )
  if (state === 'toCome' && startDate)
    return banner(
      'action',
      t('app:policyBanner.title.startDate', { startDate }),
      open('PolicyNotStartedHelp'),
    )
  if (state === 'over' && endDate)
    return banner('negative', t('app:policyBanner.title.endDate', { endDate }), open('PolicyEndedHelp'))
  return undefined
}
