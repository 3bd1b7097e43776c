import type { Id, RequestError } from '@/api-sdk/core'
import type { DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import type { LocalFile } from '@/platform/files'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'

export const UploadStatus = {
  NotUploaded: 'notUploaded',
  Success: 'success',
  Error: 'error',
  /** We have this file from elsewhere, so it can't be added. */
  Known: 'known',
} as const
export type UploadStatus = (typeof UploadStatus)[keyof typeof UploadStatus]

/** A file that the member has picked for one expected document. */
export interface LoadedDocument extends LocalFile {
  /** The expected document's name. */
  title: string
  category: DocumentCategory
  uploadStatus: UploadStatus
  pages: { fileUri: string }[]
  /** Of the same file, which the server has from before. */
  knownId?: number
}

export type DocumentsByTitle = Record<string, LoadedDocument>

export type UploadOutcome =
  | { status: 'fulfilled'; value: { localFileUri: string } }
  | { status: 'rejected'; reason: { error: RequestError; localFileUri: string } }

export interface GroupUploadResult {
  /** In the order of the documents. */
  uploads: UploadOutcome[]
  /** None when the server had every document already: the group would have stayed empty. */
  documentGroupId: Id | undefined
}

/** A duplicate is marked as an error like any other refusal, and listed apart as well. */
export function getDocsUploadStatuses({ uploads }: GroupUploadResult, documents: DocumentsByTitle) {
  const updated = { ...documents }
  const duplicates: LoadedDocument[] = []
  for (const upload of uploads) {
    const hasFailed = upload.status === 'rejected'
    const { localFileUri } = hasFailed ? upload.reason : upload.value
    const document = Object.values(documents).find(({ fileUri }) => fileUri === localFileUri)
    if (!document) continue
    const error = hasFailed ? upload.reason.error : undefined
    const marked = {
      ...document,
      uploadStatus: hasFailed ? UploadStatus.Error : UploadStatus.Success,
      knownId: isDuplicate(error) ? error.document_id : undefined,
    }
    updated[document.title] = marked
    if (isDuplicate(error)) duplicates.push(marked)
  }
  return [updated, duplicates] as const
}
