import { sampleRoutes } from '@test/routes/samples'
import { onboardingPolicy } from './feature'

export const samples = sampleRoutes(onboardingPolicy, {}, { member: 150 })
