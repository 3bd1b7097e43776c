import type { Area } from '../../world'

/** What members were debited, what failed, and what they still owe. */
export const frBillingHistory: Area = () => {}
