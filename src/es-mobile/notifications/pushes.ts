import { CHANGED_BY_PAYMENT } from '@/api-sdk/es/transactions'
import type { NotificationData } from '@/shared/common-mobile/notifications/types'
import { asText } from '@/shared/common-mobile/notifications/values'
import type { Target } from '../links/memberLink'

interface Push {
  /** Where a press leads. */
  opens(data: NotificationData): Target
  /** What shows at its delivery, unless that would close what the member is doing. */
  shows?: Target
  /** What is loaded again, on delivery and on a press: the first parts of keys. */
  refreshes?: readonly string[]
}

export function asTransaction(reference: unknown, benefitType: unknown) {
  const ref = asText(reference)
  // "." and ".." would climb out of the path that is asked for.
  return ref && !/^\.\.?$/.test(ref) ? { ref, benefitType: asText(benefitType) } : null
}

const payment: Push = {
  opens(data) {
    const params = asTransaction(data.transaction_ref, data.benefit_type)
    return params ? { name: 'TransactionDetails', params } : { name: 'Payments' }
  },
  shows: { name: 'Payments' },
  refreshes: CHANGED_BY_PAYMENT,
}

/** By `name`. Any other notification follows its `redirect_screen`. */
export const PUSHES: Record<string, Push> = {
  test_push_notification: { opens: () => ({ name: 'Profile' }) },
  payment_confirmation_notification: payment,
  payment_refused_notification: payment,
  payment_canceled_notification: payment,
  payment_expired_notification: payment,
  payment_refunded_notification: payment,
  reimbursement_confirmation_notification: {
    opens: () => ({ name: 'ReimbursementsList' }),
    refreshes: ['useReimbursementRequestsQuery', ...CHANGED_BY_PAYMENT],
  },
}
