import { useStore } from 'react-redux'
import type { LocalFile } from '@/platform/files'
import { generateStringIdentifier } from '@/foundation/identifiers'
import { fileUploadsActions, type NewUpload, type WithFileUploads } from '../../../store/fileUploads'
import { useUploadUserDocument } from './useUploadUserDocument'

/** A new file, or the id of an upload that has failed. */
type Start = { localFile: LocalFile; userId?: number; userDocumentType: string } | { fileUploadId: string }

/** The start gives the upload's id at once. The transfer goes on alone, and shows among the documents. */
export function useStartUpload() {
  const store = useStore<WithFileUploads>()
  const uploadUserDocument = useUploadUserDocument()

  async function transfer({ id, userId, type, uri, mimeType }: NewUpload) {
    const document = await uploadUserDocument({
      beneficiaryId: userId,
      documentType: type,
      fileUri: uri,
      mimeType,
      onUploadProgress: (progress) =>
        store.dispatch(fileUploadsActions.updateUploadProgress({ id, progress })),
    })
    const status = document?.status || 'upload_failed'
    store.dispatch(fileUploadsActions.endUpload({ id, status, documentId: document?.id }))
  }

  function retry(fileUploadId: string) {
    // Asked of the store itself: a second press can come before the render that shows the first.
    const failed = store
      .getState()
      .fileUploads.find(({ id, status }) => id === fileUploadId && status === 'upload_failed')
    if (!failed) return undefined
    store.dispatch(fileUploadsActions.retryUpload(failed.id))
    void transfer(failed)
    return failed.id
  }

  return function startUpload(start: Start) {
    if ('fileUploadId' in start) return retry(start.fileUploadId)
    const { localFile, userId, userDocumentType: type } = start
    const { fileUri: uri, mimeType } = localFile
    const upload = { id: generateStringIdentifier(), userId, type, uri, mimeType }
    store.dispatch(fileUploadsActions.startUpload(upload))
    void transfer(upload)
    return upload.id
  }
}
