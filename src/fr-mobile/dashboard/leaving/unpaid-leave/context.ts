import { createContext, use } from 'react'
import type { Id } from '@/api-sdk/core'
import type { DebitedAccount } from '../../../signing/useMandate'

/** What the steps have done so far. */
export interface Progress {
  /** The account to debit. */
  account?: DebitedAccount
}

interface UnpaidLeave extends Progress {
  employmentId: Id
  startDate: string
  monthlyCostInCents: number
  /** The leave is paid for already. */
  isCovered: boolean
  /** The member has signed: whoever left before that was confirmed needn't sign again. */
  hasSigned: boolean
  remember(progress: Progress): void
}

export const UnpaidLeaveContext = createContext<UnpaidLeave | null>(null)

export function useUnpaidLeave() {
  const leave = use(UnpaidLeaveContext)
  if (leave) return leave
  throw new Error('useUnpaidLeave() should only be used inside <UnpaidLeaveContext>')
}
