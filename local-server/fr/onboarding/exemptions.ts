import type { Area } from '../../world'

/** Exemptions: signed, proved, renewed. */
export const frExemptions: Area = () => {}
