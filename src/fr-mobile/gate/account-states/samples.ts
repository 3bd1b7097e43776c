import { sampleRoutes } from '@test/routes/samples'
import { accountStates } from './feature'

export const samples = sampleRoutes(accountStates, {}, { member: 147 })
