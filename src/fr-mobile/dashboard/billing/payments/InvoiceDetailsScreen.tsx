import { isSameId, useCurrentUserId, useRawApi } from '@/api-sdk/core'
import {
  downloadInvoice,
  useIndividualBillingHistoryQuery,
  type Invoice,
} from '@/api-sdk/fr/individual/billingHistory'
import { ListItem, Text, VStack } from '@/design-system'
import { formatDay } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type FrScreen } from '../../../typed'
import { useShowDocument } from '../../papers/preview/useShowDocument'
import { getLocalizedInvoiceDocumentNameForType } from '../../papers/sent/documentNames'
import { listInvoicesToDebit } from './debt'
import { isInvoiceBeingPaid } from './paymentHistory'
import { InvoiceTag } from './tags'

export default function InvoiceDetailsScreen({ route }: FrScreen<'InvoiceDetails'>) {
  const t = useT()
  const history = useIndividualBillingHistoryQuery(useCurrentUserId())
  const invoice = history.data?.invoices.find(({ id }) => isSameId(id, route.params.id))
  if (history.data && invoice) {
    const isToDebit = listInvoicesToDebit(history.data).includes(invoice)
    return <Details invoice={invoice} isBeingPaid={isToDebit || isInvoiceBeingPaid(history.data, invoice)} />
  }
  return <PendingPage queries={[history]} title={t('app:paymentDetails.invoice')} mayBeGone />
}

function Details({ invoice, isBeingPaid }: { invoice: Invoice; isBeingPaid: boolean }) {
  const t = useT()
  const api = useRawApi()
  const title =
    getLocalizedInvoiceDocumentNameForType(invoice.contractType, t) ?? t('app:paymentDetails.invoice')
  const { showDocument, isBusy } = useShowDocument(title, 'Failed to download an invoice')
  return (
    <ScreenContainer title={title} subtitle={formatDay(invoice.issuedDate, 'date')}>
      <VStack gap="$px16">
        <Text size="size18" weight="medium">
          {formatCentsAmountWithCurrency(invoice.amount)}
        </Text>
        <InvoiceTag settlementStatus={invoice.settlementStatus} isBeingPaid={isBeingPaid} />
        <ListItem
          title={t('app:invoiceDetails.download')}
          subtitle="PDF"
          decorProps={{ type: 'icon', visual: 'CloudDownload', size: 'size32' }}
          optionProps={isBusy ? { type: 'spinner' } : undefined}
          onPress={() => showDocument(() => downloadInvoice(api, invoice.id))}
        />
      </VStack>
    </ScreenContainer>
  )
}
