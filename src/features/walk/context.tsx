import { createContext, use, type ReactNode } from 'react'

/** What a country hands to the walking challenge. */
export interface WalkingChallengeContextValue {
  /** The second way to join, with a first challenge and its rewards. */
  isActivationV2Enabled?: boolean
  isAuthText2Enabled?: boolean
  isCollectiveChallengeEnabled?: boolean
  /** Whether the testers' tools are offered. A hook, so that only who shows them asks. */
  useIsDebugMode(): boolean
  /** Staff who look at a member's account: their own phone's steps don't count. */
  isImpersonating?: boolean
  isReminderEnabled?: boolean
  onCloseWalk(): void
  /** Opens the written contact form. */
  contactCare(): void
  sendFeedback(feedback: { message: string }): Promise<unknown>
  /** The country's shop takes the place of the walk's own vouchers, or gives them back for who can't use it. */
  renderShop?(vouchers: ReactNode): ReactNode
}

export const WalkingChallengeContext = createContext<WalkingChallengeContextValue>({
  useIsDebugMode: () => false,
  onCloseWalk() {},
  contactCare() {},
  sendFeedback: async () => {},
})

export const useWalkingChallengeContext = () => use(WalkingChallengeContext)
