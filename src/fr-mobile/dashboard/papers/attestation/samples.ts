import { sampleRoutes } from '@test/routes/samples'
import { attestation } from './feature'

export const samples = sampleRoutes(attestation, {
  SSAttestationUpload: { beneficiary: { insuranceProfileId: 201, firstName: 'Camille' } },
})
