import type { Area } from '../../world'

/** The terms, and the policy that a new employee gets. */
export const frOnboardingPolicies: Area = () => {}
