import { ignore, sampleRoutes } from '@test/routes/samples'
import { documentPreviews } from './feature'

export const samples = sampleRoutes(documentPreviews, {
  ResponsePreview: { fileUri: 'file:///answer.pdf', documentType: 'application/pdf' },
  DocumentDeleteConfirmationModal: {
    canDelete: true,
    documentNumber: 7,
    onSuccess: ignore,
    onCancel: ignore,
  },
  ConversationAttachmentUploadPicker: { onSelectedFile: ignore },
  ConversationAttachmentUploadPreview: { uri: 'file:///invoice.jpg', type: 'image/jpeg' },
})
