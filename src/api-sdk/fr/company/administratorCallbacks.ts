// Whether an administrator can ask to be called about a company or an account: only their web pages ask.
import { query, url, type Id } from '../../core'
import { AdminedEntityType } from '../enums/company'
import { callbackEligibilityShape, type CallbackEligibility } from '../phone-support/callback'

interface Administration {
  userId: Id | null | undefined
  /** Whatever isn't an account is a company. */
  adminedEntityType?: string | null
  adminedEntityId: Id | null | undefined
}

export const useAdminCallbackEligibilityQuery = query(
  ({ userId, adminedEntityType, adminedEntityId }: Administration) => ({
    // An account and a company may have the same number.
    key: [
      'useCallbackEligibilityQuery',
      { callbackUserRole: 'admin' },
      { userId },
      { adminedEntityType, adminedEntityId },
    ],
    get:
      adminedEntityType === AdminedEntityType.Account
        ? url<CallbackEligibility>`/callback/account_admin_eligibility/${adminedEntityId}`
        : url<CallbackEligibility>`/callback/admin_eligibility/${adminedEntityId}`,
    shape: callbackEligibilityShape,
    ready: Boolean(userId),
    saved: false,
  }),
)
