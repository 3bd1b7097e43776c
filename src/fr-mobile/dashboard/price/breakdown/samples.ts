import { sampleRoutes } from '@test/routes/samples'
import { priceBreakdown } from './feature'

export const samples = sampleRoutes(priceBreakdown, {})
