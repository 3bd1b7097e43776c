import { useCurrentUserId, type Id } from '@/api-sdk/core'
import { ContractType } from '@/api-sdk/fr/enums/contracts'
import { useIndividualBillingHistoryQuery } from '@/api-sdk/fr/individual/billingHistory'
import { useDirectBillingSettingsQuery } from '@/api-sdk/fr/individual/directBilling'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { Button, Text, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { PaymentNotice } from '@/shared/common-mobile/payments/PaymentNotice'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type FrScreen } from '../../../typed'
import { HealthPaymentStripeProvider } from '../card-payment/HealthPaymentStripeProvider'
import { isBeingPaid, isYetToBeDebited } from '../payments/paymentHistory'
import { useDebt, useDebtPayment } from '../payments/useDebtPayment'

const contractType = ContractType.PolicyDirectBilling

export default function DirectBillingCardPaymentScreen({ navigation }: FrScreen<'DirectBillingCardPayment'>) {
  const t = useT()
  const userId = useCurrentUserId()
  const policy = useUserPolicyQuery(userId)
  const settings = useDirectBillingSettingsQuery(policy.data?.id)
  const contractId = settings.data?.directBillingContract?.id
  const debt = useDebt(contractId, contractType)
  const history = useIndividualBillingHistoryQuery(userId)

  const isDebtKnown = !contractId || debt.data !== undefined
  if (policy.data === undefined || (policy.data && !settings.data) || !isDebtKnown || history.isLoading)
    return <PendingPage queries={[policy, settings, debt]} />

  const contract = contractId && { contractId, contractType }
  const isDebited =
    contract && debt.data && history.data && isYetToBeDebited(history.data, contract, debt.data)
  return (
    <ScreenContainer title={t('app:directBillingCardPaymentScreen.title')}>
      {contract && debt.data && !isDebited ? (
        <PayPremium
          contractId={contract.contractId}
          due={debt.data}
          isBeingPaid={history.data && isBeingPaid(history.data, contract)}
          onPaid={() => navigation.replace('DirectBillingFirstPaymentSuccess', contract)}
        />
      ) : (
        <Text>{t('app:directBillingCardPaymentScreen.nothingDue')}</Text>
      )}
    </ScreenContainer>
  )
}

interface Props {
  contractId: Id
  due: number
  isBeingPaid?: boolean
  onPaid(): void
}

function PayPremium({ contractId, due, ...options }: Props) {
  const t = useT()
  const { pay, isBusy, hold, notice } = useDebtPayment(contractId, contractType, due, {
    keepsCard: true,
    ...options,
  })
  if (hold) return <Text role="status">{t(`app:paymentOptions.${hold}`)}</Text>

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
