import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { AniJustificationType } from '@/api-sdk/fr/enums/portability'
import { useUnpaidLeaveSettingsFromPolicyQuery } from '@/api-sdk/fr/individual/unpaidLeave'
import { usePolicyQuery, useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { Screen } from '@/design-system'
import { addMonths, formatDate, parseDate } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { RetryBanner } from '@/shared/common-mobile/screens/RetryBanner'
import { isLeaveOpen } from './payers'
import { findUnprovenMonth, policyIsAni, unprovenEndOf } from './policyRules'
import { useInsuredState } from './useInsuredState'
import { useMyCoverPeriod } from './useMyCoverPeriod'
import { usePortability } from './usePortability'
import { useOpen, useT } from '../typed'

/**
 * Says that the cover hasn't started yet, has ended or soon will after a job, pays nothing until proofs of portability
 * arrive, soon stops for want of one, or won't outlast an unpaid leave without a mandate. For the bar of any page that tells
 * what Kivo pays. After a job, it also says when it couldn't ask whether anything is paid, unless the page does so itself.
 */
export function usePolicyBanner({ tellsFailure = true } = {}) {
  const t = useT()
  const open = useOpen()
  const today = useToday()
  const userId = useCurrentUserId()
  const insured = useInsuredState(userId).data
  const present = useUserPolicyQuery(userId).data
  // It is nearly always the present one, which other pages ask for too: one failed request hides nothing.
  const policy =
    usePolicyQuery(insured?.policyId).data ?? (isSameId(present?.id, insured?.policyId) ? present : undefined)
  const { firstDay: startDate, lastDay: endDate, state } = useMyCoverPeriod(policy)
  const portability = usePortability(policy)
  const leave = useUnpaidLeaveSettingsFromPolicyQuery(
    insured?.type === 'employee' ? insured.policyId : undefined,
  )
  if (!policy || policy.isCancelled || portability.isLoading) return undefined

  const banner = (color: 'action' | 'negative', title: string, onPress: () => void) => (
    <Screen.Banner color={color} title={title} icon="RoundedHelp" onPress={onPress} />
  )
  // Relatives can't send it.
  const unproven = insured?.type === 'employee' ? findUnprovenMonth(portability.data, today) : undefined
  if (state === 'toCome' && startDate)
    return banner(
      'action',
      t('app:policyBanner.title.startDate', { startDate }),
      open('PolicyNotStartedHelp'),
    )
  if (state === 'over' && endDate) {
    const mayGoOn = unprovenEndOf(policy, portability.data, endDate)
    const ending = mayGoOn ? 'unprovenEnd' : unproven ? 'endUnproven' : 'endDate'
    return banner('negative', t(`app:policyBanner.title.${ending}`, { endDate }), open('PolicyEndedHelp'))
  }
  if (state === 'running' && portability.data?.blockReimbursementsReason)
    return banner('negative', t('app:policyBanner.title.onHold'), open('AniDashboard'))
  if (state === 'running' && portability.isLoadingError)
    return tellsFailure ? (
      <RetryBanner title={t('app:policyBanner.title.unchecked')} onRetry={portability.refetch} />
    ) : undefined
  if (state === 'running' && unproven) {
    const isRefused = unproven.justifications.length > 0
    const month = formatDate(unproven.month, 'mmmm')
    return banner(
      isRefused ? 'negative' : 'action',
      t(`app:policyBanner.title.${isRefused ? 'proofRefused' : 'proofDue'}`, { month }),
      open('MonthlyAniJustificationItem', {
        policyId: policy.id,
        month: unproven.month,
        justificationType: AniJustificationType.UnemploymentProof,
      }),
    )
  }
  const inAMonth = formatDate(addMonths(parseDate(today), 1), 'yyyy-mm-dd')
  if (state === 'running' && policyIsAni(policy, today) && endDate && endDate <= inAMonth)
    return banner('action', t('app:policyBanner.title.endsSoon', { endDate }), open('AniDashboard'))
  if (state === 'running' && isLeaveOpen(policy, leave.data))
    return banner('action', t('app:policyBanner.title.unpaidLeave'), open('UnpaidLeave'))
  return undefined
}
