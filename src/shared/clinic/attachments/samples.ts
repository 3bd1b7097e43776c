import { sampleRoutes } from '@test/routes/samples'
import { chatAttachments } from './feature'

export const samples = sampleRoutes(chatAttachments, {
  MedicalConversationAttachmentUploadPicker: { medicalConversationId: 'mc-1' },
  MedicalConversationAttachmentUploadPreview: { medicalConversationId: 'mc-1', fileUri: 'file:///rash.jpg' },
})
