import { sampleRoutes } from '@test/routes/samples'
import { documentUpload } from './feature'

const sickLeave = {
  prevoyanceEventId: 9501,
  prevoyanceEventType: 'work_stoppage',
  documentType: 'ijss_attestation',
} as const

export const samples = sampleRoutes(documentUpload, {
  DocumentScannerModal: { callbacks: {} },
  UploadPreview: { fileUri: 'file:///invoice.jpg', mimeType: 'image/jpeg' },
  UploadedDuplicate: { originalDocumentId: 1201 },
  PrevoyanceDocumentSelection: sickLeave,
  PrevoyanceDocumentUpload: {
    ...sickLeave,
    selectedDocuments: [
      { fileUri: 'file:///statement.jpg', fileName: 'statement.jpg', mimeType: 'image/jpeg' },
    ],
  },
})
