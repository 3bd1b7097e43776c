import { sampleRoutes } from '@test/routes/samples'
import { exemption } from './feature'

export const samples = sampleRoutes(exemption, {})
