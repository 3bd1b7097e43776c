import { InvoiceSettlementStatus, PaymentStatus } from '@/api-sdk/fr/enums/payments'
import type { Invoice } from '@/api-sdk/fr/individual/billingHistory'
import { Tag, type TagProps } from '@/design-system'
import { useT, type FrT } from '../../../typed'

type TagLook = Pick<TagProps, 'color' | 'children'>

// A status that is newer than the app gets no tag: whoever reads "failed" or "unpaid" may pay twice.

export function paymentTag(status: PaymentStatus, t: FrT): TagLook | undefined {
  if (status === PaymentStatus.Succeeded)
    return { color: 'positive', children: t('app:paymentStatus.succeeded') }
  if (status === PaymentStatus.Pending) return { color: 'warning', children: t('app:paymentStatus.pending') }
  return status === PaymentStatus.Failed
    ? { color: 'negative', children: t('app:paymentStatus.failed') }
    : undefined
}

interface InvoiceState extends Pick<Invoice, 'settlementStatus'> {
  isBeingPaid: boolean
}

function invoiceTag({ settlementStatus, isBeingPaid }: InvoiceState, t: FrT): TagLook | undefined {
  if (settlementStatus === InvoiceSettlementStatus.FullySettled)
    return { color: 'positive', children: t('app:invoiceStatus.paid') }
  if (settlementStatus === InvoiceSettlementStatus.PartiallySettled)
    return { color: 'warning', children: t('app:invoiceStatus.partially_paid') }
  if (settlementStatus) return undefined
  return isBeingPaid
    ? paymentTag(PaymentStatus.Pending, t)
    : { color: 'negative', children: t('app:invoiceStatus.unpaid') }
}

const StatusTag = ({ tag }: { tag: TagLook | undefined }) =>
  tag ? <Tag highContrast style={{ alignSelf: 'flex-start' }} {...tag} /> : null

export const PaymentTag = ({ status }: { status: PaymentStatus }) => (
  <StatusTag tag={paymentTag(status, useT())} />
)

export const InvoiceTag = (invoice: InvoiceState) => <StatusTag tag={invoiceTag(invoice, useT())} />
