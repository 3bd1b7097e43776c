import type { Area } from '../../world'
import { frCompanies } from './administration'

/** What company administrators' web pages are answered. */
export const frCompanyAreas: Area[] = [frCompanies]
