import type { Id } from '@/api-sdk/core'
import { neededContext } from '@/foundation/neededContext'
import type { DebitedAccount } from '../../../signing/useMandate'

interface UnpaidLeave {
  employmentId: Id
  startDate: string
  monthlyCostInCents: number
  /** The leave is paid for already. */
  isCovered: boolean
  /** The member has signed: whoever left before that was confirmed needn't sign again. */
  hasSigned: boolean
  /** To be debited, once the member has given it. */
  account?: DebitedAccount
  setAccount(account: DebitedAccount): void
}

export const [UnpaidLeaveContext, useUnpaidLeave] = neededContext<UnpaidLeave>(
  'useUnpaidLeave() should only be used inside <UnpaidLeaveContext>',
)
