import { ignore, sampleRoutes } from '@test/routes/samples'
import { documentPreviews } from './feature'

export const samples = sampleRoutes(documentPreviews, {
  DocumentDeleteConfirmationModal: {
    canDelete: true,
    documentNumber: 7,
    onSuccess: ignore,
    onCancel: ignore,
  },
  ConversationAttachmentUploadPicker: { onSelectedFile: ignore },
  ConversationAttachmentUploadPreview: { uri: 'file:///invoice.jpg', type: 'image/jpeg' },
})
