import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { ContractType } from '@/api-sdk/fr/enums/contracts'
import { ContractPaymentMethod } from '@/api-sdk/fr/enums/payments'
import { useIndividualBillingHistoryQuery, type BillingHistory } from '@/api-sdk/fr/individual/billingHistory'
import { useDirectBillingSettingsQuery } from '@/api-sdk/fr/individual/directBilling'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { Button, Text, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { PaymentNotice } from '@/shared/common-mobile/payments/PaymentNotice'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type FrScreen } from '../../../typed'
import { HealthPaymentStripeProvider } from '../card-payment/HealthPaymentStripeProvider'
import { findUnsolvedRefusal, type ContractToPay, type Debt } from '../payments/debt'
import { PaymentOptions } from '../payments/PaymentOptions'
import { PaymentReason } from '../payments/PaymentReason'
import { useDebt, useDebtPayment } from '../payments/useDebtPayment'

const contractType = ContractType.PolicyDirectBilling

export default function DirectBillingCardPaymentScreen({ navigation }: FrScreen<'DirectBillingCardPayment'>) {
  const t = useT()
  const userId = useCurrentUserId()
  const policy = useUserPolicyQuery(userId)
  const settings = useDirectBillingSettingsQuery(policy.data?.id)
  const contractId = settings.data?.directBillingContract?.id
  const { debt, balance } = useDebt(contractId, contractType)
  const history = useIndividualBillingHistoryQuery(userId).data
  const isDebited = history?.contractsBillingHistory.some(
    (one) =>
      isSameId(one.contract.id, contractId) && one.contract.paymentMethod === ContractPaymentMethod.SepaDebit,
  )

  if (policy.data === undefined || (policy.data && !settings.data) || (contractId && !debt))
    return <PendingPage queries={[policy, settings, balance]} />

  const contract = contractId && { contractId, contractType }
  return (
    <ScreenContainer title={t('app:directBillingCardPaymentScreen.title')}>
      {contract && debt?.due ? (
        history && isDebited && debt.refusedAt ? (
          <PayRefusedDebit {...{ contract, debt, history }} />
        ) : (
          <PayPremium
            contract={contract}
            debt={debt}
            onPaid={() => navigation.replace('DirectBillingFirstPaymentSuccess', contract)}
          />
        )
      ) : (
        <Text>
          {t(
            debt?.isBeingPaid
              ? 'app:paymentOptions.beingPaid'
              : 'app:directBillingCardPaymentScreen.nothingDue',
          )}
        </Text>
      )}
    </ScreenContainer>
  )
}

interface Props {
  contract: ContractToPay
  debt: Debt
}

/** The next premium is debited again, so a card pays this sum alone, and the account may have to be changed. */
function PayRefusedDebit({ contract, debt, history }: Props & { history: BillingHistory }) {
  const refused = findUnsolvedRefusal(history, contract)
  return (
    <VStack gap="$px24">
      {refused && <PaymentReason history={history} payment={refused} />}
      <PaymentOptions {...contract} debt={debt} />
    </VStack>
  )
}

/** A first premium is paid by card alone, since somebody joins by it. */
function PayPremium({ contract, debt, onPaid }: Props & { onPaid(): void }) {
  const t = useT()
  const { pay, isBusy, isAwaited, notice } = useDebtPayment(contract, debt, { keepsCard: true, onPaid })
  if (isAwaited) return <Text role="status">{t('app:paymentOptions.awaited')}</Text>

  const amount = formatCentsAmountWithCurrency(debt.due)
  return (
    <VStack gap="$px24">
      <Text>{t('app:directBillingCardPaymentScreen.paragraph', { amount })}</Text>
      <HealthPaymentStripeProvider {...contract}>
        <Button size="lg" progress={isBusy} onPress={pay}>
          {t('app:directBillingCardPaymentScreen.cta', { amount })}
        </Button>
      </HealthPaymentStripeProvider>
      <PaymentNotice notice={notice} />
    </VStack>
  )
}
