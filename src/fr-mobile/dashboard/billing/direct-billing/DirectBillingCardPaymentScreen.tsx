import { useCurrentUserId } from '@/api-sdk/core'
import { ContractType } from '@/api-sdk/fr/enums/contracts'
import { useContractBalanceQuery } from '@/api-sdk/fr/individual/contractPayments'
import { useDirectBillingSettingsQuery } from '@/api-sdk/fr/individual/directBilling'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { Alert, Button, Text, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type FrScreen } from '../../../typed'
import { PendingPage } from '../../claims/error-screen/PendingPage'
import { HealthPaymentStripeProvider } from '../card-payment/HealthPaymentStripeProvider'
import { useOpenStripeHealthPaymentModal } from '../card-payment/useOpenStripeHealthPaymentModal'

const contractType = ContractType.PolicyDirectBilling

export default function DirectBillingCardPaymentScreen({ navigation }: FrScreen<'DirectBillingCardPayment'>) {
  const t = useT()
  const policy = useUserPolicyQuery(useCurrentUserId())
  const settings = useDirectBillingSettingsQuery(policy.data?.id)
  const contractId = settings.data?.directBillingContract?.id
  const balance = useContractBalanceQuery(contractId, contractType)
  const { openPaymentSheet, loading, isError } = useOpenStripeHealthPaymentModal()

  if (policy.data === undefined || (policy.data && !settings.data) || (contractId && !balance.data))
    return <PendingPage queries={[policy, settings, balance].filter(({ isEnabled }) => isEnabled)} />

  const title = t('app:directBillingCardPaymentScreen.title')
  const due = balance.data?.balanceWithoutControlledDebt ?? 0
  if (!contractId || due <= 0)
    return (
      <ScreenContainer title={title}>
        <Text>{t('app:directBillingCardPaymentScreen.nothingDue')}</Text>
      </ScreenContainer>
    )

  const amount = formatCentsAmountWithCurrency(due)
  const showResult = () =>
    navigation.replace('DirectBillingFirstPaymentSuccess', { contractType, contractId })
  return (
    <ScreenContainer title={title}>
      <VStack gap="$px24">
        <Text>{t('app:directBillingCardPaymentScreen.paragraph', { amount })}</Text>
        <HealthPaymentStripeProvider contractType={contractType} contractId={contractId}>
          <Button
            size="lg"
            progress={loading}
            onPress={() => openPaymentSheet(contractId, contractType, due, showResult, 'off_session')}
          >
            {t('app:directBillingCardPaymentScreen.cta', { amount })}
          </Button>
        </HealthPaymentStripeProvider>
        {isError && (
          <Alert variant="negative" description={t('app:paymentOptions.errors.cardPaymentFailed')} />
        )}
      </VStack>
    </ScreenContainer>
  )
}
