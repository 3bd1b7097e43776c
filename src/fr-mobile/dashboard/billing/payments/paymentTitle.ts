import type { Payment } from '@/api-sdk/fr/individual/billingHistory'
import { formatDate } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import type { FrT } from '../../../typed'
import { getLocalizedInvoiceDocumentNameForType } from '../../papers/sent/documentNames'

/**
 * What a payment was for. A part of an invoice isn't called one: beside the next month's, it would seem to be paid twice.
 * A newer server may know kinds of contracts that have no name here.
 */
export const paymentName = (
  { contractType, installment }: Pick<Payment, 'contractType' | 'installment'>,
  t: FrT,
) =>
  installment
    ? t('app:payments.installment')
    : (getLocalizedInvoiceDocumentNameForType(contractType, t) ?? t('app:paymentDetails.defaultTitle'))

/** What it was for, for which month, and how much. */
export function paymentTitle(payment: Payment, t: FrT) {
  const { amount, invoice, installment } = payment
  const date = invoice?.eventDate ?? installment?.dueDate
  const values = { contractType: paymentName(payment, t), amount: formatCentsAmountWithCurrency(amount) }
  return date
    ? t('app:paymentDetails.paymentLabelWithDate', {
        ...values,
        eventDate: formatDate(date, 'mmm\u00a0yyyy'),
      })
    : t('app:paymentDetails.paymentLabelDefault', values)
}
