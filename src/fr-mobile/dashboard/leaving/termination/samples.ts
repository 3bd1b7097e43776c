import { sampleRoutes } from '@test/routes/samples'
import { termination } from './feature'

export const samples = sampleRoutes(termination, {}, { member: 160 })
