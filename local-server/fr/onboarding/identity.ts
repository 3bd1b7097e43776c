import type { Area } from '../../world'

/** The number, the names and the address of a new employee. */
export const frOnboardingIdentity: Area = () => {}
