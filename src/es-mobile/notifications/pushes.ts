import type { NotificationData } from '@/shared/common-mobile/notifications/types'
import { asText } from '@/shared/common-mobile/notifications/values'
import type { Target } from '../links/memberLink'

function payment(data: NotificationData): Target {
  const ref = asText(data.transaction_ref)
  // "." and ".." would climb out of the path that is asked for.
  const isRef = ref && !/^\.\.?$/.test(ref)
  const opened = isRef ? { transactionToOpen: { ref, benefitType: asText(data.benefit_type) } } : {}
  return { name: 'Payments', params: { refresh: true, ...opened } }
}

/** By `name`. These open their screen also when they are only delivered. Any other follows its `redirect_screen`. */
export const PUSHES: Record<string, (data: NotificationData) => Target> = {
  test_push_notification: () => ({ name: 'Profile' }),
  payment_confirmation_notification: payment,
  payment_refused_notification: payment,
  payment_canceled_notification: payment,
  payment_expired_notification: payment,
  payment_refunded_notification: payment,
  reimbursement_confirmation_notification: () => ({ name: 'Payments', params: { refresh: true } }),
}
