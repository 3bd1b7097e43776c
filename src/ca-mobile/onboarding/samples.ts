import { sampleRoutes } from '@test/routes/samples'
import { onboarding } from './feature'

export const samples = sampleRoutes(
  onboarding,
  {},
  {
    member: 603,
  },
)
