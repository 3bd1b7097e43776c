import { useCurrentUserId } from '@/api-sdk/core'
import { useIndividualBillingHistoryQuery } from '@/api-sdk/fr/individual/billingHistory'
import { useContractCreditTransferIbanQuery } from '@/api-sdk/fr/individual/contractPayments'
import { Button, Text, VStack } from '@/design-system'
import { formatDay } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { formatStringList } from '@/foundation/strings'
import { PaymentNotice } from '@/shared/common-mobile/payments/PaymentNotice'
import { useT } from '../../../typed'
import { HealthPaymentStripeProvider } from '../card-payment/HealthPaymentStripeProvider'
import { BankTransfer } from './BankTransfer'
import type { ContractToPay, Debt } from './debt'
import { findRefusedDays } from './refusals'
import { useDebtPayment } from './useDebtPayment'

interface Props extends ContractToPay {
  debt: Debt
}

/** The ways to pay what is due on a contract. */
export function PaymentOptions({ debt, ...contract }: Props) {
  const t = useT()
  const { pay, isBusy, isAwaited, notice } = useDebtPayment(contract, debt)
  const history = useIndividualBillingHistoryQuery(useCurrentUserId()).data
  const canTransfer = useContractCreditTransferIbanQuery(contract.contractId, contract.contractType).data
  if (isAwaited) return <Text role="status">{t('app:paymentOptions.awaited')}</Text>

  const refusedDays = history ? findRefusedDays(history, contract) : []
  const amount = formatCentsAmountWithCurrency(debt.due)
  return (
    <VStack gap="$px16">
      <VStack gap="$px4">
        <Text size="size18" weight="medium">
          {t('app:paymentOptions.due', { amount })}
        </Text>
        {/* The debits of later months may have passed, and be taken for this one. */}
        {refusedDays.length > 0 && (
          <Text color="grey700">
            {t('app:paymentOptions.refused', {
              count: refusedDays.length,
              days: formatStringList(refusedDays.map((day) => formatDay(day, 'date'))),
            })}
          </Text>
        )}
      </VStack>
      {canTransfer && <Text>{t('app:paymentOptions.transferred')}</Text>}
      <HealthPaymentStripeProvider {...contract}>
        <Button size="lg" progress={isBusy} onPress={pay}>
          {t('app:paymentOptions.payByCard', { amount })}
        </Button>
        <PaymentNotice notice={notice} />
      </HealthPaymentStripeProvider>
      {/* Whoever transferred it while a card's payment could still be taken might pay twice. */}
      {(!notice || notice === 'failed') && <BankTransfer {...contract} />}
    </VStack>
  )
}
