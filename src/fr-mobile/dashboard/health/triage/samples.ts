import { sampleRoutes } from '@test/routes/samples'
import { triage } from './feature'

export const samples = sampleRoutes(triage, {
  TriageMedicalConversationModality: { triageItemKey: 'general_medicine', modalities: ['chat', 'video'] },
})
