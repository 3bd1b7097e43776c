import { sampleRoutes } from '@test/routes/samples'
import { documentPreviews } from './feature'

export const samples = sampleRoutes(documentPreviews, {
  ResponsePreview: { fileUri: 'file:///answer.pdf', documentType: 'application/pdf' },
  DocumentDeleteConfirmationModal: {
    canDelete: true,
    documentNumber: 7,
    callbacks: {},
  },
  ConversationAttachmentUploadPicker: {},
  ConversationAttachmentUploadPreview: { uri: 'file:///invoice.jpg', type: 'image/jpeg' },
})
