import { usePrivacySettingQuery } from '@/api-sdk/common/privacy'
import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useClaimBalancesQuery, useOverpaymentEventsQuery } from '@/api-sdk/fr/individual/overpayments'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { Alert, Text, VStack } from '@/design-system'
import { useIsAwaited } from '@/shared/common-mobile/payments/useCardPayment'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { beneficiariesToShow } from '../../../policy/beneficiariesToShow'
import { isMember } from '../../../policy/isMember'
import { useIsCoveredNowOrLater } from '../../../policy/useMyCoverPeriod'
import { useT, type FrScreen } from '../../../typed'
import { ErrorScreen } from '../../claims/error-screen/ErrorScreen'
import { DebtBlock } from './DebtBlock'
import { balancesByPerson, debtsShownTo, getOverpaymentsWithBalances } from './debts'
import { OverpaymentEvents } from './OverpaymentEvents'
import { overpaymentOf } from './useRepayment'

export default function OverpaymentScreen({ route }: FrScreen<'Overpayment'>) {
  const t = useT()
  const userId = useCurrentUserId()
  const balances = useClaimBalancesQuery(userId)
  const household = useBeneficiariesQuery(userId)
  const family = household.data
  const member = family?.find((person) => isMember(person, userId))
  const events = useOverpaymentEventsQuery(member?.insuranceProfileId)
  const privacy = usePrivacySettingQuery(userId)
  const cover = useIsCoveredNowOrLater() ? 'current' : 'ended'

  if (!balances.data || !family) return <PendingPage queries={[balances, household]} />
  if ((events.isLoading && !events.isFetched) || privacy.isLoading) return <LoadingScreenContainer />

  const visible = beneficiariesToShow(family, userId, privacy.data)
  const { people, isShown } = debtsShownTo(member, family, visible)
  const { allOverpaymentEvents, claimBalancesWithDetail } = getOverpaymentsWithBalances(
    balances.data,
    listedSoFar(events.data?.overpaymentEventsPublic).filter(isShown),
    family,
  )
  const blocks = balancesByPerson(claimBalancesWithDetail, people, userId)
  const isOwing = blocks.some(({ entry }) => entry.balance < 0)
  // Everybody has a balance, if only of zero: without any, nothing is known.
  if (!blocks.length)
    return <ErrorScreen onPress={() => Promise.all([balances.refetch(), household.refetch()])} />

  // Only the holder is told of all events behind the others' debts.
  const isAllKnown = events.data && member?.type === 'primary'
  const past = isAllKnown && !allOverpaymentEvents.length ? 'never' : 'atLeastOnce'
  const isPartial = balances.isError || events.isError || household.isIncomplete
  return (
    <ScreenContainer title={t('app:overpayment.modal.title')}>
      <VStack gap="$px16">
        {isPartial && (
          <IncompleteNotice
            message={t('app:overpayment.modal.incomplete')}
            onRetry={() => Promise.all([balances.refetch(), events.refetch(), household.refetch()])}
          />
        )}
        {/* Links lead straight here, and nobody has to pay at once what later reimbursements settle. */}
        {isOwing && <Text>{t(`app:overpayment.modal.details.paragraph2.${cover}`)}</Text>}
        {blocks.map(({ entry, firstName }) =>
          entry.balance < 0 ? (
            <DebtBlock key={entry.userId} entry={entry} firstName={firstName} after={route.params} />
          ) : (
            <NothingOwed
              key={entry.userId}
              userId={entry.userId}
              text={t(`app:overpayment.modal.noOverpayment.${past}`, { firstName })}
            />
          ),
        )}
        {allOverpaymentEvents.length > 0 && (
          <OverpaymentEvents events={allOverpaymentEvents} family={family} visible={visible} />
        )}
      </VStack>
    </ScreenContainer>
  )
}

function NothingOwed({ userId, text }: { userId: number; text: string }) {
  useIsAwaited({ purpose: overpaymentOf(userId), owed: 0 })
  return <Alert isAnswer variant="positive" icon={null} description={text} />
}
