import type { Id } from '@/api-sdk/core'
import type { ContractType } from '@/api-sdk/fr/enums/contracts'
import type { CreditTransferIban } from '@/api-sdk/fr/individual/contractPayments'
import { Button, Text, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { PaymentNotice } from '@/shared/common-mobile/payments/PaymentNotice'
import { useT } from '../../../typed'
import { HealthPaymentStripeProvider } from '../card-payment/HealthPaymentStripeProvider'
import { BankTransfer } from './BankTransfer'
import { useDebtPayment } from './useDebtPayment'

interface Props {
  contractId: Id
  contractType: ContractType
  /** The insurer's account. Without it, only a card can pay. */
  creditTransferIban: CreditTransferIban | null | undefined
  /** What is due, in cents. */
  amount: number
  isBeingPaid?: boolean
}

/** The ways to pay what is due on a contract. */
export function PaymentOptions(props: Props) {
  const { contractId, contractType, creditTransferIban, amount, isBeingPaid } = props
  const t = useT()
  const { pay, isBusy, hold, notice } = useDebtPayment(contractId, contractType, amount, { isBeingPaid })
  if (hold) return <Text role="status">{t(`app:paymentOptions.${hold}`)}</Text>

  const due = formatCentsAmountWithCurrency(amount)
  return (
    <VStack gap="$px16">
      <Text size="size18" weight="medium">
        {t('app:paymentOptions.due', { amount: due })}
      </Text>
      <HealthPaymentStripeProvider contractType={contractType} contractId={contractId}>
        <Button size="lg" progress={isBusy} onPress={pay}>
          {t('app:paymentOptions.payByCard', { amount: due })}
        </Button>
        <PaymentNotice notice={notice} />
      </HealthPaymentStripeProvider>
      {/* Whoever transferred it while a card's payment could still be taken might pay twice. */}
      {creditTransferIban && (!notice || notice === 'failed') && <BankTransfer {...creditTransferIban} />}
    </VStack>
  )
}
