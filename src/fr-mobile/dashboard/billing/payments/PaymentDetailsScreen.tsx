import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { PaymentStatus } from '@/api-sdk/fr/enums/payments'
import { useIndividualBillingHistoryQuery } from '@/api-sdk/fr/individual/billingHistory'
import { Box, HeadingNext, ListItem, Text, VStack } from '@/design-system'
import { formatDay } from '@/foundation/dates'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useIsDebited } from '../../../policy/useIsDebited'
import { useT, type FrScreen } from '../../../typed'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'
import { contractToPay, isPaidSince, type ContractToPay } from './debt'
import { findPaymentInBillingHistory } from './paymentHistory'
import { PaymentOptions } from './PaymentOptions'
import { PaymentReason } from './PaymentReason'
import { paymentTitle } from './paymentTitle'
import { PaymentTag } from './tags'
import { useDebt } from './useDebtPayment'

export default function PaymentDetailsScreen({ navigation, route }: FrScreen<'PaymentDetails'>) {
  const t = useT()
  const history = useIndividualBillingHistoryQuery(useCurrentUserId()).data
  const payment = findPaymentInBillingHistory(route.params.paymentId, history)
  const { isLoading } = useIsDebited()

  // The list has the same history, and says so when it can't be loaded.
  const mustLeave = useIsFocused() && !payment
  useEffect(() => {
    if (mustLeave) navigation.popTo('Payments')
  }, [mustLeave, navigation])
  if (!history || !payment || isLoading)
    return <LoadingScreenContainer title={t('app:paymentDetails.defaultTitle')} />

  const { status, invoice, paymentDate } = payment
  const hasFailed = status === PaymentStatus.Failed
  const unpaid = hasFailed && contractToPay(history, payment)
  return (
    <ScreenContainer title={paymentTitle(payment, t)} subtitle={formatDay(paymentDate, 'date')}>
      <VStack gap="$px24">
        <PaymentTag status={status} />
        {hasFailed && (
          <PaymentReason
            history={history}
            payment={payment}
            title={t('app:paymentDetails.whatHappenedTitle')}
          />
        )}
        {hasFailed && isPaidSince(history, payment) && <Text>{t('app:paymentDetails.paidSince')}</Text>}
        {unpaid && <Unpaid {...unpaid} />}
        {invoice && (
          <Box>
            <HeadingNext level="h2" size="sm">
              {t('app:paymentDetails.attachedDocuments')}
            </HeadingNext>
            <ListItem
              title={t('app:paymentDetails.invoice')}
              decorProps={{ type: 'icon', visual: 'Document', size: 'size32' }}
              onPress={() => navigation.navigate('InvoiceDetails', { id: invoice.id })}
            />
          </Box>
        )}
        <ContactUsLink
          page="payment"
          display="interrogative-plimsy"
          title={t('app:paymentDetails.contactUs')}
        />
      </VStack>
    </ScreenContainer>
  )
}

function Unpaid(contract: ContractToPay) {
  const { debt, balance } = useDebt(contract.contractId, contract.contractType)
  if (!debt) return <PendingSection queries={[balance]} />
  return debt.due > 0 && <PaymentOptions {...contract} debt={debt} />
}
