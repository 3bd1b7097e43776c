import { sampleRoutes } from '@test/routes/samples'
import { chatAttachments } from './feature'

export const samples = sampleRoutes(chatAttachments, {
  MedicalConversationAttachmentUploadPreview: { medicalConversationId: 'mc-1', fileUri: 'file:///rash.jpg' },
})
