import { sampleRoutes } from '@test/routes/samples'
import { price } from './feature'

export const samples = sampleRoutes(price, {})
