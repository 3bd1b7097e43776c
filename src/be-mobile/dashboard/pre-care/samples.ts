import { sampleRoutes } from '@test/routes/samples'
import { preCare } from './feature'

export const samples = sampleRoutes(preCare, {
  PreCareDocuments: { documentType: 'severe_illness_declaration' },
  RequestApproval: { coverageItemTitle: 'Ernstige ziekte', beneficiaryId: 2102 },
  SevereIllnessDetails: { severeIllnessId: 3401 },
})
