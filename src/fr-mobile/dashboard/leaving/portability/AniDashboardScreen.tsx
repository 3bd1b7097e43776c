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
import { holderOf } from '../../../policy/enrollment'
import { useMyCoverPeriod } from '../../../policy/useMyCoverPeriod'
import { useFormerPortability } from '../../../policy/usePortability'
import { isMember } from '../../../policy/isMember'
import { nameToAsk } from '../../../policy/mayEdit'
import { departureFromCompanyDate, findUnprovenMonth } from '../../../policy/policyRules'
import { useT, type FrScreen } from '../../../typed'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'
import { AniMonthItem } from './AniMonthItem'
import { firstDayAfterMonth, monthsSince, nameOfMonth, statusOfMonth } from './months'
import { PausedReimbursements } from './PausedReimbursements'

const TEXTS = 'app:aniDashboardScreen'

/** The portability of the job before. It counts while a proof is due there, also once the next job has ended too. */
function useFormerProofs(present: Policy | null | undefined) {
  const former = useFormerPortability(present)
  const status = useAniStatusQuery(former?.policyId)
  const isDue = Boolean(status.data?.blockReimbursementsReason || findUnprovenMonth(status.data))
  const policy = usePolicyQuery(isDue ? former?.policyId : undefined)
  const isOwnJob = former?.type === 'employee'
  return { policy, status, isOwnJob, isComing: status.isLoading || (isDue && !policy.data) }
}

/** What a former employee has sent to keep the family covered, and what is still missing. */
export default function AniDashboardScreen({ navigation }: FrScreen<'AniDashboard'>) {
  const t = useT()
  const userId = useCurrentUserId()
  const policy = useUserPolicyQuery(userId)
  const status = useAniStatusQuery(policy.data?.id)
  const former = useFormerProofs(policy.data)
  const family = useBeneficiariesQuery(userId)
  const isKnown = policy.data && family.data && status.data !== undefined && !former.isComing
  if (policy.data !== null && !isKnown) {
    const queries = [policy, family, status, former.status, former.policy]
    return <PendingPage queries={queries} title={t(`${TEXTS}.title`)} />
  }

  const holder = family.data && holderOf(family.data)
  const isRelative = holder !== undefined && !isMember(holder, userId)
  const firstName = nameToAsk(holder)
  // Whoever has joined a relative's cover since their own job still sends the proofs of that one.
  if (isRelative && !(former.isOwnJob && former.policy.data))
    return (
      <ScreenContainer title={t(`${TEXTS}.title`)}>
        <VStack gap="$px24">
          <LastDay policy={policy.data} />
          <PausedReimbursements status={status.data} sender={firstName} />
          <Text>{t(`${TEXTS}.${firstName ? 'relative' : 'relativeAfterwards'}`, { firstName })}</Text>
          <ContactUsLink display="double-question-mark" />
        </VStack>
      </ScreenContainer>
    )

  // Without the former job's answer, the present proofs can still be sent.
  const incomplete = [former.status, status].filter(({ isIncomplete, isError }) => isIncomplete || isError)
  const help = (
    <Screen.NavButton text={t('app:title.help')} onPress={() => navigation.navigate('AniExplanationModal')} />
  )
  return (
    <ScreenContainer title={t(`${TEXTS}.title`)} navProps={{ rightItem: help }}>
      {incomplete.length > 0 && (
        <IncompleteNotice onRetry={() => Promise.all(incomplete.map(({ refetch }) => refetch()))} />
      )}
      <VStack gap="$px40">
        {former.policy.data && former.status.data && (
          <Proofs policy={former.policy.data} status={former.status.data} isFormer />
        )}
        {!isRelative && policy.data && status.data && <Proofs policy={policy.data} status={status.data} />}
        {!former.policy.data && !status.data && !incomplete.length && <Text>{t(`${TEXTS}.none`)}</Text>}
      </VStack>
    </ScreenContainer>
  )
}

/** Until when it lasts for the member. Whoever has yet to prove the end of the job seems to have no cover, and theirs hasn't even begun. */
function LastDay({ policy }: { policy: Policy | null | undefined }) {
  const t = useT()
  const { state, lastDay: endDate } = useMyCoverPeriod(policy)
  const isOver = state === 'over'
  if (!endDate || !(isOver ? policy?.aniStartOn : policy?.maxAniEndOn)) return null
  return <Text>{t(`${TEXTS}.${isOver ? 'over' : 'until'}`, { endDate })}</Text>
}

interface Props {
  policy: Policy
  status: AniStatus
  /** Another cover has begun since. */
  isFormer?: boolean
}

function Proofs({ policy, status, isFormer }: Props) {
  const t = useT()
  const { aniStartOn } = policy
  const { lastPayslip, monthlyJustifications } = status
  const isBlocked = Boolean(status.blockReimbursementsReason)
  const saysFirstMonth =
    !!aniStartOn &&
    monthsSince(aniStartOn) === 0 &&
    monthlyJustifications.some(({ month, justifications }) => !monthsSince(month) && !justifications.length)
  const newestFirst = [...monthlyJustifications].sort((a, b) => b.month.localeCompare(a.month))
  const lastMonthAtWork = formatDate(
    departureFromCompanyDate(policy) ?? parseDate(readToday()),
    "yyyy-mm'-01'",
  )

  return (
    <VStack gap="$px24">
      <LastDay policy={policy} />
      {/* In the first month, the month's own row says it until a proof stands there. */}
      {!saysFirstMonth && <PausedReimbursements status={status} isFormer={isFormer} />}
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
              isCurrentMonthAniCoverageFirstMonth={saysFirstMonth && monthsSince(month) === 0}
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
