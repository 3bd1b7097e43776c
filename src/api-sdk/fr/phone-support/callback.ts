import { query, url, type Id } from '../../core'

export interface CallbackEligibility {
  /** The server spells it so. */
  isEligibile?: boolean | null
  /** What the call may be about, as codes. Without any, nobody calls back. */
  eligibilityReasons?: string[] | null
}

export const useCallbackEligibilityQuery = query((callbackUserRole: 'member', userId: Id) => ({
  key: ['useCallbackEligibilityQuery', { callbackUserRole }, { userId }],
  get: url<CallbackEligibility>`/callback/${callbackUserRole}_eligibility`,
  shape: { 'isEligibile?': 'boolean', 'eligibilityReasons?': ['string'] },
  // The path names nobody, but visitors aren't called.
  ready: Boolean(userId),
}))
