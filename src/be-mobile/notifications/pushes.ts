import type { QueryKey } from '@tanstack/react-query'
import type { NotificationData } from '@/shared/common-mobile/notifications/types'
import { asId } from '@/shared/common-mobile/notifications/values'
import type { Target } from '../links/memberLink'

interface Push {
  /** Where a press leads. Without a target, as when the id is missing, it leads to "Home". */
  opens?(data: NotificationData): Target | undefined
  /** What is loaded again, also when the notification is only delivered. */
  refreshes?: QueryKey
}

/** The notifications that have a rule of their own, by `name`. Any other follows its `redirect_screen`. */
export const PUSHES: Record<string, Push> = {
  care_act_push_notification: {},
  no_reimbursement_push_notification: {},
  claim_overpayment: {
    opens(data) {
      const userId = asId(data.user_id)
      return userId ? { name: 'OverpaymentDetails', params: { userId } } : undefined
    },
  },
}
