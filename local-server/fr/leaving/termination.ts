import type { Area } from '../../world'

/** A member who pays alone ends the contract. */
export const frTermination: Area = () => {}
