import type { ReactNode } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { RecoveryStep } from '@/api-sdk/fr/enums/payments'
import { useIndividualBillingHistoryQuery } from '@/api-sdk/fr/individual/billingHistory'
import { useContractCreditTransferIbanQuery } from '@/api-sdk/fr/individual/contractPayments'
import { useCurrentBillingIbanQuery } from '@/api-sdk/fr/individual/paymentMethods'
import { HeadingNext, Screen, Text, VStack } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useIsCoveredNowOrLater } from '../../../policy/useMyCoverPeriod'
import { useIsDebited } from '../../../policy/useIsDebited'
import { hasSignedSince } from '../../../signing/signed'
import { useT, type FrScreen } from '../../../typed'
import { ErrorScreen } from '../../claims/error-screen/ErrorScreen'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'
import { findUnsolvedRefusal } from '../payments/debt'
import { PaymentOptions } from '../payments/PaymentOptions'
import { PaymentReason } from '../payments/PaymentReason'
import { useDebt } from '../payments/useDebtPayment'
import { getBillingRecoveryContent } from './recoveryContent'

/** What is unpaid on a contract, how to pay it, and what follows otherwise. */
export default function BillingRecoveryScreen({ route }: FrScreen<'BillingRecovery'>) {
  const { contractId, contractType, unpaidInvoiceStatus } = route.params
  const t = useT()
  const { debt, isAwaited, balance } = useDebt(contractId, contractType)
  const userId = useCurrentUserId()
  const history = useIndividualBillingHistoryQuery(userId).data
  const debited = useCurrentBillingIbanQuery(userId)
  const premiums = useIsDebited()
  const isCovered = useIsCoveredNowOrLater()
  // What follows the account stands still once it shows.
  const account = useContractCreditTransferIbanQuery(contractId, contractType)
  const bar = { title: t('app:billingRecovery.title'), leftItem: <Screen.BackButton visual="Close" /> }

  if (!debt && balance.error) return <ErrorScreen error={balance.error} onPress={balance.refetch} />
  if (!debt || account.isLoading || debited.isLoading || premiums.isLoading)
    return <LoadingScreenContainer {...bar} />

  const navProps = { ...bar, alwaysShowTitle: true }
  if (!debt.due)
    return (
      <ScreenContainer title={t('app:billingRecovery.nothingDue.title')} navProps={navProps}>
        <Text>
          {t(debt.isBeingPaid ? 'app:paymentOptions.beingPaid' : 'app:billingRecovery.nothingDue.paragraph')}
        </Text>
      </ScreenContainer>
    )

  const payment = (
    <VStack gap="$px24">
      <PaymentOptions contractId={contractId} contractType={contractType} debt={debt} />
      {!isAwaited && <ContactUsLink page="payment" title={t('app:billingRecovery.contactUs')} />}
    </VStack>
  )
  // Whoever only pays would see the next debit refused too, if one is still to come.
  const hasEnded = unpaidInvoiceStatus?.currentStep === RecoveryStep.ContractTerminated
  const refused = history && !hasEnded && premiums.isDebited && findUnsolvedRefusal(history, route.params)
  const reason = refused && !hasSignedSince(debited.data, refused.paymentDate) && (
    <PaymentReason history={history} payment={refused} />
  )
  const content = getBillingRecoveryContent(t, contractType, unpaidInvoiceStatus)
  // The recovery may be over before the debt is, and an old notice must not frighten whoever has just paid.
  if (!content || isAwaited)
    return (
      <ScreenContainer
        title={t(isAwaited ? 'app:billingRecovery.nothingDue.title' : 'app:billingRecovery.howToSolve')}
        navProps={navProps}
      >
        <VStack gap="$px24">
          {!isAwaited && reason}
          {payment}
        </VStack>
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
        {reason}
        <Section title={t('app:billingRecovery.howToSolve')}>{payment}</Section>
        {/* After the cover, there is nothing left to suspend. Whoever has lost it by this debt reads what that means. */}
        {(isCovered || hasEnded) && (
          <Section title={t('app:billingRecovery.whatNext')}>
            <Text>{content.modal.whatNext}</Text>
          </Section>
        )}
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
