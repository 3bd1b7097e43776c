import { sampleRoutes } from '@test/routes/samples'
import { portability } from './feature'

export const samples = sampleRoutes(portability, {})
