import type { Area } from '../../world'

/** Invitations by e-mail, and the accounts that come of them. */
export const frInvitations: Area = () => {}
