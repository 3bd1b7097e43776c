import { sampleRoutes } from '@test/routes/samples'
import { healthTab } from './feature'

export const samples = sampleRoutes(healthTab, {
  HealthRedirection: { redirectTo: 'healthSpace', redirectToParams: { spaceSlug: 'sleep' } },
})
