import type { Area } from '../../world'

/** Administrators who want to be covered themselves. */
export const frAdministrators: Area = () => {}
