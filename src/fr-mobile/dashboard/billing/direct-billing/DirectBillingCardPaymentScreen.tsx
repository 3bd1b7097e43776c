import { useCurrentUserId, type Id } from '@/api-sdk/core'
import { ContractType } from '@/api-sdk/fr/enums/contracts'
import { useDirectBillingSettingsQuery } from '@/api-sdk/fr/individual/directBilling'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { Button, Text, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { PaymentNotice } from '@/shared/common-mobile/payments/PaymentNotice'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type FrScreen } from '../../../typed'
import { HealthPaymentStripeProvider } from '../card-payment/HealthPaymentStripeProvider'
import { useDebt, useDebtPayment } from '../payments/useDebtPayment'

const contractType = ContractType.PolicyDirectBilling

export default function DirectBillingCardPaymentScreen({ navigation }: FrScreen<'DirectBillingCardPayment'>) {
  const t = useT()
  const policy = useUserPolicyQuery(useCurrentUserId())
  const settings = useDirectBillingSettingsQuery(policy.data?.id)
  const contractId = settings.data?.directBillingContract?.id
  const debt = useDebt(contractId, contractType)

  if (policy.data === undefined || (policy.data && !settings.data) || (contractId && debt.data === undefined))
    return <PendingPage queries={[policy, settings, debt]} />

  return (
    <ScreenContainer title={t('app:directBillingCardPaymentScreen.title')}>
      {contractId && debt.data ? (
        <PayPremium
          contractId={contractId}
          due={debt.data}
          onPaid={() => navigation.replace('DirectBillingFirstPaymentSuccess', { contractType, contractId })}
        />
      ) : (
        <Text>{t('app:directBillingCardPaymentScreen.nothingDue')}</Text>
      )}
    </ScreenContainer>
  )
}

function PayPremium({ contractId, due, onPaid }: { contractId: Id; due: number; onPaid(): void }) {
  const t = useT()
  const { pay, isBusy, isAwaited, notice } = useDebtPayment(contractId, contractType, due, {
    keepsCard: true,
    onPaid,
  })
  if (isAwaited) return <Text role="status">{t('app:paymentOptions.awaited')}</Text>

  const amount = formatCentsAmountWithCurrency(due)
  return (
    <VStack gap="$px24">
      <Text>{t('app:directBillingCardPaymentScreen.paragraph', { amount })}</Text>
      <HealthPaymentStripeProvider contractType={contractType} contractId={contractId}>
        <Button size="lg" progress={isBusy} onPress={pay}>
          {t('app:directBillingCardPaymentScreen.cta', { amount })}
        </Button>
      </HealthPaymentStripeProvider>
      <PaymentNotice notice={notice} />
    </VStack>
  )
}
