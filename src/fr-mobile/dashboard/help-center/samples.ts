import { sampleRoutes } from '@test/routes/samples'
import { helpCenter } from './feature'

export const samples = sampleRoutes(helpCenter, {})
