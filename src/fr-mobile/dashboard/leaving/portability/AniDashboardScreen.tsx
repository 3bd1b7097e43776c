import { useCurrentUserId } from '@/api-sdk/core'
import { AniJustificationType } from '@/api-sdk/fr/enums/portability'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { usePolicyQuery, useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useAniStatusQuery, type AniStatus } from '@/api-sdk/fr/insurance/portability'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { Box, ListHeader, Screen, Text, VStack } from '@/design-system'
import { formatDate, parseDate, readToday } from '@/foundation/dates'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { getCoverPeriod } from '../../../policy/coverPeriod'
import { useFormerPortability } from '../../../policy/useFormerPortability'
import { isMember } from '../../../policy/isMember'
import { departureFromCompanyDate } from '../../../policy/policyRules'
import { useT, type FrScreen } from '../../../typed'
import { AniMonthItem } from './AniMonthItem'
import { firstDayAfterMonth, monthsSince, nameOfMonth, statusOfMonth } from './months'
import { PausedReimbursements } from './PausedReimbursements'

const TEXTS = 'app:aniDashboardScreen'

/** The policy whose proofs count: that of the former job while some are missing there, else the present one. */
function useProofs() {
  const present = useUserPolicyQuery(useCurrentUserId())
  const status = useAniStatusQuery(present.data?.id)
  const former = useFormerPortability(status.data === null ? present.data : undefined)
  const formerStatus = useAniStatusQuery(former?.policyId)
  const isFormer = Boolean(formerStatus.data?.blockReimbursementsReason)
  const formerPolicy = usePolicyQuery(isFormer ? former?.policyId : undefined)
  if (isFormer) return { policy: formerPolicy, status: formerStatus, isFormer }
  return { policy: present, status: formerStatus.isLoading ? formerStatus : status, isFormer }
}

/** What a former employee has sent to keep the family covered, and what is still missing. */
export default function AniDashboardScreen({ navigation }: FrScreen<'AniDashboard'>) {
  const t = useT()
  const userId = useCurrentUserId()
  const { policy, status, isFormer } = useProofs()
  const family = useBeneficiariesQuery(userId)
  if (policy.data !== null && (!policy.data || !family.data || status.data === undefined))
    return <PendingPage queries={[policy, family, status]} title={t(`${TEXTS}.title`)} />

  const holder = family.data?.find(({ type }) => type === 'primary')
  if (holder && !isMember(holder, userId))
    return (
      <ScreenContainer title={t(`${TEXTS}.title`)}>
        <Text>{t(`${TEXTS}.relative`, { firstName: holder.firstName })}</Text>
      </ScreenContainer>
    )

  const help = (
    <Screen.NavButton text={t('app:title.help')} onPress={() => navigation.navigate('AniExplanationModal')} />
  )
  return (
    <ScreenContainer title={t(`${TEXTS}.title`)} navProps={{ rightItem: help }}>
      {status.isIncomplete && <IncompleteNotice onRetry={status.refetch} />}
      {policy.data && status.data ? (
        <Proofs policy={policy.data} status={status.data} isFormer={isFormer} />
      ) : (
        <Text>{t(`${TEXTS}.none`)}</Text>
      )}
    </ScreenContainer>
  )
}

interface Props {
  policy: Policy
  status: AniStatus
  /** Another job's cover has begun since. */
  isFormer: boolean
}

function Proofs({ policy, status, isFormer }: Props) {
  const t = useT()
  const { aniStartOn, maxAniEndOn } = policy
  const { state, lastDay } = getCoverPeriod(policy)
  const isOver = state === 'over'
  const endDate = isOver ? lastDay : maxAniEndOn
  const { blockReimbursementsReason, lastPayslip, monthlyJustifications } = status
  const isBlocked = Boolean(blockReimbursementsReason)
  const isFirstMonth = aniStartOn ? monthsSince(aniStartOn) === 0 : false
  const newestFirst = [...monthlyJustifications].sort((a, b) => b.month.localeCompare(a.month))
  const lastMonthAtWork = formatDate(
    departureFromCompanyDate(policy) ?? parseDate(readToday()),
    "yyyy-mm'-01'",
  )

  return (
    <VStack gap="$px24">
      {endDate ? <Text>{t(`${TEXTS}.${isOver ? 'over' : 'until'}`, { endDate })}</Text> : null}
      <PausedReimbursements policy={policy} status={status} isFormer={isFormer} />
      {newestFirst.length > 0 && (
        <Box>
          <ListHeader title={t(`${TEXTS}.months`)} />
          {newestFirst.map(({ month, justifications }) => (
            <AniMonthItem
              key={month}
              policyId={policy.id}
              title={nameOfMonth(month)}
              month={month}
              status={statusOfMonth(justifications, { isBlocked, monthsAgo: monthsSince(month) })}
              justificationType={AniJustificationType.UnemploymentProof}
              isCurrentMonthAniCoverageFirstMonth={
                isFirstMonth && monthsSince(month) === 0 && !justifications.length
              }
              firstDayAfterAniEntryMonth={aniStartOn ? firstDayAfterMonth(aniStartOn) : undefined}
            />
          ))}
        </Box>
      )}
      {lastPayslip && (
        <Box>
          <ListHeader title={t(`${TEXTS}.endOfJob`)} />
          <AniMonthItem
            policyId={policy.id}
            title={t(`${TEXTS}.lastPayslip`)}
            month={lastMonthAtWork}
            status={statusOfMonth(lastPayslip.justifications, { isBlocked: true, monthsAgo: 1 })}
            justificationType={AniJustificationType.LastPayslip}
          />
        </Box>
      )}
    </VStack>
  )
}
