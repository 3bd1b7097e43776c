import type { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import type { Feature } from '@/shared/common-mobile/app/feature'
import type { FileUpload } from '../uploads/fileUploads'

export interface DeleteConfirmation {
  removalType?: 'cancel' | 'delete'
  documentType?: InsuranceDocumentTypes
  /** As the member knows it. */
  documentNumber?: string | number
  /** Without it, the sheet explains why the document stays. */
  canDelete?: boolean
  /** What deleting implies. */
  talkingPoints?: string[]
  /** Runs the deletion. The sheet doesn't wait for it. */
  onSuccess(): unknown
  onCancel(): unknown
}

// In the previews `documentType` is a MIME type.
interface Routes {
  ResponsePreview: { fileUri?: string; documentType?: string } | undefined
  FileUploadPreview: { fileUpload?: FileUpload } | undefined
  DocumentDeleteConfirmationModal: DeleteConfirmation
  ConversationAttachmentUploadPicker: {
    onSelectedFile(uri: string, mimeType?: string | null, fileName?: string | null): void
  }
  ConversationAttachmentUploadPreview: {
    uri: string
    type?: string | null
    name?: string | null
    onConfirm?(): void
  }
}

export const documentPreviews: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    ResponsePreview: () => import('./ResponsePreviewScreen'),
    FileUploadPreview: () => import('./FileUploadPreviewScreen'),
    DocumentDeleteConfirmationModal: {
      load: () => import('./DocumentDeleteConfirmationScreen'),
      as: 'sheet',
    },
    ConversationAttachmentUploadPicker: () => import('./ConversationAttachmentUploadPickerScreen'),
    ConversationAttachmentUploadPreview: () => import('./ConversationAttachmentUploadPreviewScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
