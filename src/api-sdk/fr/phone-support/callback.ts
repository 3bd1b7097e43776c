import { query, url, type Id } from '../../core'
import type { FieldShapes } from '../../core/shape'

export interface CallbackEligibility {
  /** The server spells it so. */
  isEligibile?: boolean | null
  /** What the call may be about, as codes. Without any, nobody calls back. */
  eligibilityReasons?: string[] | null
}

export const callbackEligibilityShape: FieldShapes<CallbackEligibility> = {
  'isEligibile?': 'boolean',
  'eligibilityReasons?': ['string'],
}

export const useCallbackEligibilityQuery = query((callbackUserRole: 'member', userId: Id) => ({
  key: ['useCallbackEligibilityQuery', { callbackUserRole }, { userId }],
  get: url<CallbackEligibility>`/callback/${callbackUserRole}_eligibility`,
  shape: callbackEligibilityShape,
  // The path names nobody, but visitors aren't called.
  ready: Boolean(userId),
}))
