import type { Id } from '@/api-sdk/core'
import type { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import type { Feature } from '@/shared/common-mobile/app/feature'
import type { CallbacksKey } from '@/shared/common-mobile/navigation/callbacks'
import type { FileUpload } from '../uploads/fileUploads'

interface DeleteConfirmation {
  removalType?: 'cancel' | 'delete'
  documentType?: InsuranceDocumentTypes
  /** What a member who can't delete it writes to us about. */
  documentId?: Id
  /** As the member knows it. */
  documentNumber?: string | number | null
  /** Without it, the sheet explains why the document stays. */
  canDelete?: boolean
  /** What deleting implies. */
  talkingPoints?: string[]
  callbacks: CallbacksKey<{
    /** Runs the deletion. The sheet doesn't wait for it. */
    onSuccess(): unknown
    onCancel(): unknown
  }>
}

interface ConversationAttachment {
  callbacks?: CallbacksKey<{
    onSelectedFile(uri: string, mimeType?: string | null, fileName?: string | null): void
  }>
}

// In the previews `documentType` is a MIME type.
interface Routes {
  ResponsePreview: { fileUri?: string; documentType?: string } | undefined
  FileUploadPreview: { fileUpload?: FileUpload } | undefined
  DocumentDeleteConfirmationModal: DeleteConfirmation
  ConversationAttachmentUploadPicker: ConversationAttachment
  ConversationAttachmentUploadPreview: ConversationAttachment & {
    uri: string
    type?: string | null
    name?: string | null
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
