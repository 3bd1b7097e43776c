import { useCurrentUserId } from '@/api-sdk/core'
import { AniJustificationType } from '@/api-sdk/fr/enums/portability'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useAniStatusQuery, type AniStatus } from '@/api-sdk/fr/insurance/portability'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { Alert, Box, ListHeader, Screen, Text, VStack } from '@/design-system'
import { formatDate, parseDate, readToday } from '@/foundation/dates'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { departureFromCompanyDate } from '../../../policy/policyRules'
import { useT, type FrScreen } from '../../../typed'
import { AniMonthItem } from './AniMonthItem'
import { firstDayAfterMonth, monthsSince, nameOfMonth, statusOfMonth } from './months'

const TEXTS = 'app:aniDashboardScreen'

/** What a former employee has sent to stay covered, and what is still missing. */
export default function AniDashboardScreen({ navigation }: FrScreen<'AniDashboard'>) {
  const t = useT()
  const policy = useUserPolicyQuery(useCurrentUserId())
  const status = useAniStatusQuery(policy.data?.id)
  if (policy.data !== null && (!policy.data || status.data === undefined))
    return <PendingPage queries={[policy, status]} title={t(`${TEXTS}.title`)} />

  const help = (
    <Screen.NavButton text={t('app:title.help')} onPress={() => navigation.navigate('AniExplanationModal')} />
  )
  return (
    <ScreenContainer title={t(`${TEXTS}.title`)} navProps={{ rightItem: help }}>
      {status.isIncomplete && <IncompleteNotice onRetry={status.refetch} />}
      {policy.data && status.data ? (
        <Proofs policy={policy.data} status={status.data} />
      ) : (
        <Text>{t(`${TEXTS}.none`)}</Text>
      )}
    </ScreenContainer>
  )
}

function Proofs({ policy, status }: { policy: Policy; status: AniStatus }) {
  const t = useT()
  const { aniStartOn, maxAniEndOn } = policy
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
      {maxAniEndOn ? <Text>{t(`${TEXTS}.until`, { maxAniEndOn })}</Text> : null}
      {isBlocked && !isFirstMonth && (
        <Alert
          variant="warning"
          highContrast
          title={t(`${TEXTS}.blocked.title`)}
          description={t(`${TEXTS}.blocked.message`)}
        />
      )}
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
              isCurrentMonthAniCoverageFirstMonth={isFirstMonth && monthsSince(month) === 0}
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
