import { useCurrentUserId } from '@/api-sdk/core'
import {
  useKivoBalanceTransactionsQuery,
  useKivoPaymentCardSummaryQuery,
  type PaymentCardSummary,
} from '@/api-sdk/fr/payment-card/card'
import { A, Button, Text, VStack } from '@/design-system'
import { createDate } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useOpen, useT } from '../../../typed'
import { KivoPaymentSupportButton } from '../../help/support-chat/KivoPaymentSupportButton'
import { CardNumbersRevealButton } from './CardNumbers'
import { useCardStep } from './cardStep'
import { KivoPaymentCard } from './KivoPaymentCard'
import { NextRecovery } from './NextRecovery'
import { KivoBalanceTransactions } from './Transactions'

export function KivoPaymentCardTab() {
  const t = useT()
  const open = useOpen()
  const step = useCardStep()
  const summary = useKivoPaymentCardSummaryQuery(useCurrentUserId())
  const transactions = useKivoBalanceTransactionsQuery()
  const kivoBalance = summary.data?.kivoBalance
  const nextRecovery = summary.data?.nextRecovery
  // A link leads here whoever follows it.
  const hasNoCard = step !== undefined && step?.route !== 'KivoCards'

  return (
    <VStack gap="$px36" sx={{ paddingVertical: '$px12', paddingHorizontal: '$px16' }}>
      <VStack gap={10} sx={{ alignItems: 'center' }}>
        <KivoPaymentCard displayCardHolderName={!hasNoCard} />
        {!hasNoCard && <CardNumbersRevealButton />}
        {hasNoCard && step && (
          <Button size="sm" onPress={open(step.route)}>
            {t(`app:kivoCards.kivoPaymentCard.${step.text}`)}
          </Button>
        )}
      </VStack>
      {kivoBalance && <Balance balance={kivoBalance} />}
      <VStack gap="$px12">
        {nextRecovery && <NextRecovery recoveryInfo={nextRecovery} />}
        <A textAlign="center" onPress={open('KivoPayHelpCenter')}>
          {t('app:kivoPaymentCardOnboarding.termsOfService.helpCenter')}
        </A>
      </VStack>
      {(!summary.data || !transactions.data) && <PendingSection queries={[summary, transactions]} />}
      {transactions.isIncomplete && <IncompleteNotice onRetry={transactions.refetch} />}
      {!!transactions.data?.length && <KivoBalanceTransactions transactions={transactions.data} />}
      {!hasNoCard && <KivoPaymentSupportButton />}
    </VStack>
  )
}

function Balance({ balance }: { balance: NonNullable<PaymentCardSummary['kivoBalance']> }) {
  const t = useT()
  return (
    <VStack gap="$px4" sx={{ alignItems: 'center' }}>
      <Text color="grey700">
        {t('app:kivoCards.kivoPaymentCard.kivoBalance.title', {
          referenceDate: createDate(balance.referenceDate),
        })}
      </Text>
      <Text size="size40" weight="bold">
        {formatCentsAmountWithCurrency(balance.amountInCents)}
      </Text>
      {balance.totalPaidAmountInCents > 0 && (
        <Text size="size14" color="grey700" textAlign="center">
          {t('app:kivoCards.kivoPaymentCard.kivoBalance.details', {
            totalPaidAmount: formatCentsAmountWithCurrency(balance.totalPaidAmountInCents),
            totalCoveredAmount: formatCentsAmountWithCurrency(balance.totalCoveredAmountInCents),
          })}
        </Text>
      )}
    </VStack>
  )
}
