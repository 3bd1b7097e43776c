import { sampleRoutes } from '@test/routes/samples'
import { unpaidLeave } from './feature'

export const samples = sampleRoutes(unpaidLeave, {}, { member: 157 })
