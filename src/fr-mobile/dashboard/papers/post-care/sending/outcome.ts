import type { Id } from '@/api-sdk/core'
import {
  getDocsUploadStatuses,
  UploadStatus,
  type GroupUploadResult,
} from '../../custom-upload/loadedDocuments'
import type { FileUpload } from '../../uploads/fileUploads'
import { documentsOf, isSent, type CareRequest } from '../request'

export function withOutcome(request: CareRequest, result: GroupUploadResult): CareRequest {
  const [loadedDocs, duplicateDocs] = getDocsUploadStatuses(result, request.loadedDocs)
  const duplicateUris = duplicateDocs.map(({ fileUri }) => fileUri)
  return { ...request, loadedDocs, duplicateUris, documentGroupId: result.documentGroupId }
}

/** The row knows the group. It has made one itself if no try from here got as far. */
export function withArrival(request: CareRequest, fileUri: string, { postData }: FileUpload): CareRequest {
  const document = documentsOf(request).find((one) => one.fileUri === fileUri)
  if (!document || isSent(document)) return request
  const sent = { ...document, uploadStatus: UploadStatus.Success }
  const documentGroupId = (postData?.document_group_id as Id | undefined) ?? request.documentGroupId
  return { ...request, documentGroupId, loadedDocs: { ...request.loadedDocs, [document.title]: sent } }
}

/** For when we no longer know what the server holds. The next attempt finds out. */
export function withNothingSent(request: CareRequest): CareRequest {
  const documents = documentsOf(request).map((one) =>
    isSent(one) ? { ...one, uploadStatus: UploadStatus.Error } : one,
  )
  return { ...request, loadedDocs: Object.fromEntries(documents.map((one) => [one.title, one])) }
}
