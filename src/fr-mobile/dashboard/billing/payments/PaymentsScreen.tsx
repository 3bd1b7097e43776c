import { useCurrentUserId } from '@/api-sdk/core'
import { PaymentStatus } from '@/api-sdk/fr/enums/payments'
import {
  useIndividualBillingHistoryQuery,
  type Installment,
  type Invoice,
  type Payment,
} from '@/api-sdk/fr/individual/billingHistory'
import { Alert, Box, List, ListItem, Text, type ListItemProps } from '@/design-system'
import { formatDay, newestFirst } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useFrNavigation, useT } from '../../../typed'
import { listInvoicesToDebit } from './debt'
import { failureOf } from './failureReasons'
import {
  futureInstallments,
  invoicesWithoutPayment,
  shouldShowDebitsSuspendedWarning,
} from './paymentHistory'
import { paymentName } from './paymentTitle'
import { paymentTag } from './tags'

export default function PaymentsScreen() {
  const t = useT()
  const history = useIndividualBillingHistoryQuery(useCurrentUserId())
  const title = t('app:payments.title')
  if (!history.data) return <PendingPage queries={[history]} title={title} />

  const coming = futureInstallments(history.data)
  const toDebit = listInvoicesToDebit(history.data)
  const past = [
    ...history.data.payments.map((payment) => ({
      day: payment.paymentDate,
      row: <PaymentRow key={`payment ${payment.id}`} payment={payment} />,
    })),
    // The others open from their payment.
    ...invoicesWithoutPayment(history.data)
      .filter((invoice) => !toDebit.includes(invoice))
      .map((invoice) => ({
        day: invoice.eventDate,
        row: <InvoiceRow key={`invoice ${invoice.id}`} invoice={invoice} />,
      })),
  ].sort((a, b) => newestFirst(a.day, b.day))
  return (
    <ScreenContainer title={title}>
      {history.isIncomplete && <IncompleteNotice onRetry={history.refetch} />}
      {shouldShowDebitsSuspendedWarning(history.data) && (
        <Alert
          variant="warning"
          highContrast
          title={t('app:payments.debitsSuspended.title')}
          description={t('app:payments.debitsSuspended.description')}
        />
      )}
      {coming.length + toDebit.length > 0 && (
        <Box>
          <List.Divider title={t('app:payments.coming')} />
          {toDebit.map((invoice) => (
            <InvoiceRow key={invoice.id} invoice={invoice} isToDebit />
          ))}
          {coming.map((installment, index) => (
            <InstallmentRow key={index} installment={installment} />
          ))}
          <List.Divider title={t('app:payments.past')} />
        </Box>
      )}
      {past.map(({ row }) => row)}
      {past.length === 0 && <Text>{t('app:payments.none')}</Text>}
    </ScreenContainer>
  )
}

const decorProps: ListItemProps['decorProps'] = { type: 'icon', visual: 'Bills', size: 'size32' }

function InstallmentRow({ installment: { dueDate, amount } }: { installment: Installment }) {
  const t = useT()
  return (
    <ListItem
      title={t('app:payments.installment')}
      subtitle={formatDay(dueDate, 'date')}
      decorProps={decorProps}
      optionProps={amount ? { type: 'text', text: formatCentsAmountWithCurrency(amount, 2) } : undefined}
    />
  )
}

function PaymentRow({ payment }: { payment: Payment }) {
  const t = useT()
  const navigation = useFrNavigation()
  const { id, amount, status, paymentDate } = payment
  const tag = paymentTag(status, t)
  return (
    <ListItem
      title={paymentName(payment, t)}
      subtitle={`${formatDay(paymentDate, 'date')} · ${formatCentsAmountWithCurrency(amount)}`}
      subtitle2={status === PaymentStatus.Failed && failureOf(payment, t)}
      decorProps={decorProps}
      optionProps={tag && { type: 'colored_tag', ...tag }}
      onPress={() => navigation.navigate('PaymentDetails', { paymentId: id })}
    />
  )
}

interface InvoiceRowProps {
  invoice: Invoice
  /** Nobody tells on which day. */
  isToDebit?: boolean
}

function InvoiceRow({ invoice: { id, amount, eventDate }, isToDebit }: InvoiceRowProps) {
  const t = useT()
  const navigation = useFrNavigation()
  const sum = formatCentsAmountWithCurrency(amount)
  return (
    <ListItem
      title={t(isToDebit ? 'app:payments.nextDebit' : 'app:paymentDetails.invoice')}
      subtitle={isToDebit ? sum : `${formatDay(eventDate, 'date')} · ${sum}`}
      decorProps={{ type: 'icon', visual: 'Document', size: 'size32' }}
      onPress={() => navigation.navigate('InvoiceDetails', { id })}
    />
  )
}
