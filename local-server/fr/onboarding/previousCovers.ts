import type { Area } from '../../world'

/** New employees who are still covered elsewhere. */
export const frPreviousCovers: Area = () => {}
