import type { Id } from '@/api-sdk/core'
import { isDuplicate } from '@/shared/common-mobile/uploads/duplicate'
import {
  getDocsUploadStatuses,
  UploadStatus,
  type GroupUploadResult,
  type UploadOutcome,
} from '../../custom-upload/loadedDocuments'
import { documentsOf, isSent, wasTried, type CareRequest } from '../request'

/** For a second attempt that is refused as a duplicate: the document on file, which may be the first attempt. */
export function earlierCopyOf(upload: UploadOutcome, request: CareRequest): Id | undefined {
  if (upload.status === 'fulfilled') return undefined
  const { error, localFileUri } = upload.reason
  const isSecondAttempt = documentsOf(request).some((one) => one.fileUri === localFileUri && wasTried(one))
  const isSuspect = isSecondAttempt && !request.duplicateUris.includes(localFileUri)
  return isSuspect && isDuplicate(error) ? error.document_id : undefined
}

/** A document that is in the group has arrived, although its answer got lost on the way. */
export function withOutcome(request: CareRequest, result: GroupUploadResult, idsInGroup: Id[]): CareRequest {
  const uploads = result.uploads.map((upload): UploadOutcome => {
    const hasArrived = idsInGroup.includes(earlierCopyOf(upload, request) ?? NaN)
    return upload.status === 'rejected' && hasArrived ? { status: 'fulfilled', value: upload.reason } : upload
  })
  const [loadedDocs, duplicateDocs] = getDocsUploadStatuses({ ...result, uploads }, request.loadedDocs)
  const duplicateUris = duplicateDocs.map(({ fileUri }) => fileUri)
  return { ...request, loadedDocs, duplicateUris, documentGroupId: result.documentGroupId }
}

/** For when we no longer know what the server holds. The next attempt finds out. */
export function withNothingSent(request: CareRequest): CareRequest {
  const documents = documentsOf(request).map((one) =>
    isSent(one) ? { ...one, uploadStatus: UploadStatus.Error } : one,
  )
  return { ...request, loadedDocs: Object.fromEntries(documents.map((one) => [one.title, one])) }
}
