import type { Area } from '../../world'

/** The proofs of unemployment, and the employment agency. */
export const frPortability: Area = () => {}
