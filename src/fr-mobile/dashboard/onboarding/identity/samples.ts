import { sampleRoutes } from '@test/routes/samples'
import { onboardingIdentity } from './feature'

export const samples = sampleRoutes(onboardingIdentity, {})
