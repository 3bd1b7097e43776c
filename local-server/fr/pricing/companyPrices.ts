import type { Area } from '../../world'

/** What a company and its employees pay. */
export const frCompanyPrices: Area = () => {}
