import { sampleRoutes } from '@test/routes/samples'
import { administrator } from './feature'

export const samples = sampleRoutes(administrator, {}, { member: 134 })
