import { sampleRoutes } from '@test/routes/samples'
import { hospital } from './feature'

export const samples = sampleRoutes(hospital, {
  HospitalizationDeclarationDetails: { hospitalizationDeclarationId: 3302 },
})
