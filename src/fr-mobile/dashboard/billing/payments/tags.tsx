import { InvoiceSettlementStatus, PaymentStatus } from '@/api-sdk/fr/enums/payments'
import type { Invoice } from '@/api-sdk/fr/individual/billingHistory'
import { Tag, type TagProps } from '@/design-system'
import { useT, type FrT } from '../../../typed'

type TagLook = Pick<TagProps, 'color' | 'children'>

export function paymentTag(status: PaymentStatus, t: FrT): TagLook {
  if (status === PaymentStatus.Succeeded)
    return { color: 'positive', children: t('app:paymentStatus.succeeded') }
  if (status === PaymentStatus.Pending) return { color: 'warning', children: t('app:paymentStatus.pending') }
  return { color: 'negative', children: t('app:paymentStatus.failed') }
}

function invoiceTag(settlementStatus: Invoice['settlementStatus'], t: FrT): TagLook {
  if (settlementStatus === InvoiceSettlementStatus.FullySettled)
    return { color: 'positive', children: t('app:invoiceStatus.paid') }
  if (settlementStatus === InvoiceSettlementStatus.PartiallySettled)
    return { color: 'warning', children: t('app:invoiceStatus.partially_paid') }
  return { color: 'negative', children: t('app:invoiceStatus.unpaid') }
}

const look = { highContrast: true, style: { alignSelf: 'flex-start' } } as const

export const PaymentTag = ({ status }: { status: PaymentStatus }) => (
  <Tag {...look} {...paymentTag(status, useT())} />
)

export const InvoiceTag = ({ settlementStatus }: Pick<Invoice, 'settlementStatus'>) => (
  <Tag {...look} {...invoiceTag(settlementStatus, useT())} />
)
