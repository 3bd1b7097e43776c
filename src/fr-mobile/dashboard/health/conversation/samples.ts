import { sampleRoutes } from '@test/routes/samples'
import { medicalConversation } from './feature'

export const samples = sampleRoutes(medicalConversation, {
  MedicalConversation: { medicalConversationId: 'mc-1' },
})
