import type { ReactNode } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useIndividualBillingHistoryQuery } from '@/api-sdk/fr/individual/billingHistory'
import { useContractCreditTransferIbanQuery } from '@/api-sdk/fr/individual/contractPayments'
import { HeadingNext, Screen, Text, VStack } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type FrScreen } from '../../../typed'
import { ErrorScreen } from '../../claims/error-screen/ErrorScreen'
import { isBeingPaid, isYetToBeDebited } from '../payments/paymentHistory'
import { PaymentOptions } from '../payments/PaymentOptions'
import { useDebt } from '../payments/useDebtPayment'
import { getBillingRecoveryContent } from './recoveryContent'

/** What is unpaid on a contract, how to pay it, and what follows otherwise. */
export default function BillingRecoveryScreen({ route }: FrScreen<'BillingRecovery'>) {
  const { contractId, contractType, unpaidInvoiceStatus } = route.params
  const t = useT()
  const debt = useDebt(contractId, contractType)
  const history = useIndividualBillingHistoryQuery(useCurrentUserId())
  const account = useContractCreditTransferIbanQuery(contractId, contractType)
  const bar = { title: t('app:billingRecovery.title'), leftItem: <Screen.BackButton visual="Close" /> }

  const amount = debt.data
  if (amount === undefined && debt.error) return <ErrorScreen error={debt.error} onPress={debt.refetch} />
  if (amount === undefined || history.isLoading || account.isLoading)
    return <LoadingScreenContainer {...bar} />

  const navProps = { ...bar, alwaysShowTitle: true }
  const contract = { contractId, contractType }
  if (amount === 0 || (history.data && isYetToBeDebited(history.data, contract, amount)))
    return (
      <ScreenContainer title={t('app:billingRecovery.nothingDue.title')} navProps={navProps}>
        <Text>{t('app:billingRecovery.nothingDue.paragraph')}</Text>
      </ScreenContainer>
    )

  const payment = (
    <VStack gap="$px16">
      <PaymentOptions
        contractId={contractId}
        contractType={contractType}
        creditTransferIban={account.data}
        amount={amount}
        isBeingPaid={history.data && isBeingPaid(history.data, contract)}
      />
      {/* Whoever has no card at hand would find no way to pay. */}
      {account.data === undefined && <PendingSection queries={[account]} />}
    </VStack>
  )
  const content = getBillingRecoveryContent(t, contractType, unpaidInvoiceStatus)
  // The recovery may be over before the debt is.
  if (!content)
    return (
      <ScreenContainer title={t('app:billingRecovery.howToSolve')} navProps={navProps}>
        {payment}
      </ScreenContainer>
    )
  return (
    <ScreenContainer
      title={t('app:billingRecovery.whatHappened')}
      titleEmoji={content.visual}
      navProps={navProps}
    >
      <VStack gap="$px24">
        <Text>{content.modal.whatHappened}</Text>
        <Section title={t('app:billingRecovery.howToSolve')}>{payment}</Section>
        <Section title={t('app:billingRecovery.whatNext')}>
          <Text>{content.modal.whatNext}</Text>
        </Section>
      </VStack>
    </ScreenContainer>
  )
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <VStack gap="$px8">
    <HeadingNext level="h2" size="sm">
      {title}
    </HeadingNext>
    {children}
  </VStack>
)
