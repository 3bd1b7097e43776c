import { sampleRoutes } from '@test/routes/samples'
import { costSimulator } from './feature'

export const samples = sampleRoutes(costSimulator, {})
