import { sampleRoutes } from '@test/routes/samples'
import { billingRecovery } from './feature'

export const samples = sampleRoutes(billingRecovery, {})
