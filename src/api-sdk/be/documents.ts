import { query, url, type Id } from '../core/endpoints'
import { isMedicalDocument, userDocumentShape, type UserDocument } from './records/document'

/** Those of the whole family, as far as the member may see them. */
export const useUserDocumentsQuery = query(() => ({
  key: ['useUserDocumentsQuery'],
  get: url<UserDocument[]>`/user_documents`,
  shape: [userDocumentShape],
}))

/** The address opens the file without a sign-in, so it stays off the disk. */
export const usePublicUriQuery = query((documentId: Id, documentType: string | undefined) => ({
  key: ['usePublicUriQuery', { documentId, documentType }],
  get: isMedicalDocument(documentType)
    ? url<string>`/medical_documents/${documentId}/public_uri`
    : url<string>`/insurance_documents/${documentId}/public_uri`,
  shape: 'string',
  ready: documentType !== undefined,
  saved: false,
}))
