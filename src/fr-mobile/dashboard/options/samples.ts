import { sampleRoutes } from '@test/routes/samples'
import { options } from './feature'

export const samples = sampleRoutes(options, {})
