import type { Area } from '../world'

/** The options of a policy: taken, changed and ended. */
export const frOptions: Area = () => {}
