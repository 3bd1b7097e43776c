import { sampleRoutes } from '@test/routes/samples'
import { payments } from './feature'

export const samples = sampleRoutes(payments, {})
