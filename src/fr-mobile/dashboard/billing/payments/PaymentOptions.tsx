import { Button, Text, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { PaymentNotice } from '@/shared/common-mobile/payments/PaymentNotice'
import { useT } from '../../../typed'
import { HealthPaymentStripeProvider } from '../card-payment/HealthPaymentStripeProvider'
import { BankTransfer } from './BankTransfer'
import type { ContractToPay, Debt } from './debt'
import { useDebtPayment } from './useDebtPayment'

interface Props extends ContractToPay {
  debt: Debt
}

/** The ways to pay what is due on a contract. */
export function PaymentOptions({ debt, ...contract }: Props) {
  const t = useT()
  const { pay, isBusy, isAwaited, notice } = useDebtPayment(contract, debt)
  if (isAwaited) return <Text role="status">{t('app:paymentOptions.awaited')}</Text>

  const amount = formatCentsAmountWithCurrency(debt.due)
  return (
    <VStack gap="$px16">
      <Text size="size18" weight="medium">
        {t('app:paymentOptions.due', { amount })}
      </Text>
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
