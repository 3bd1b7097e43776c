import { useRef, useState } from 'react'
import type { Id } from '@/api-sdk/core'
import { DocumentGroupContext } from '@/api-sdk/fr/enums/documents'
import { DocumentCategory } from '@/api-sdk/fr/insurance/documentRecognition'
import type { LocalFile } from '@/platform/files'
import { Logger } from '@/foundation/logger'
import { useTypedDispatch } from '../../../store/hooks'
import {
  getDocsUploadStatuses,
  UploadStatus,
  type DocumentsByTitle,
  type LoadedDocument,
} from '../../papers/custom-upload/loadedDocuments'
import { useUploadDocuments } from '../../papers/custom-upload/useUploadDocuments'
import type { FileUpload } from '../../papers/uploads/fileUploads'
import { insuranceDocumentUploadRemoveAction } from '../../papers/uploads/queue'

const isUnsent = ({ uploadStatus }: LoadedDocument) => uploadStatus !== UploadStatus.Success

/** The prescriptions of an early renewal, and their sending. */
export function useEarlyRenewal() {
  const dispatch = useTypedDispatch()
  const [documents, setDocuments] = useState<DocumentsByTitle>({})
  const [status, setStatus] = useState<'sending' | 'failed' | 'known' | 'sent'>()
  const groupId = useRef<Id>(undefined)
  const attempts = useRef(new Map<string, FileUpload>())

  /** A failed attempt would otherwise stay among the documents as not sent. */
  function dropAttempt(fileUri: string) {
    const entry = attempts.current.get(fileUri)
    if (entry) void dispatch(insuranceDocumentUploadRemoveAction(entry))
  }

  const { uploadDocuments } = useUploadDocuments((fileUri, entry) => attempts.current.set(fileUri, entry))

  function add(title: string, file: LocalFile) {
    const document = {
      ...file,
      title,
      category: DocumentCategory.Prescription,
      uploadStatus: UploadStatus.NotUploaded,
      pages: [{ fileUri: file.fileUri }],
    }
    setDocuments((all) => ({ ...all, [title]: document }))
  }

  function remove({ title, fileUri }: LoadedDocument) {
    dropAttempt(fileUri)
    setDocuments(({ [title]: _removed, ...others }) => others)
  }

  /** A second try sends only what hasn't arrived, into the same group, so that both are read together. */
  async function upload() {
    const result = await uploadDocuments(
      'Renouvellement anticipé',
      '👓',
      Object.values(documents).filter(isUnsent),
      groupId.current,
      DocumentGroupContext.GlassesRenewal,
    ).catch((error: unknown) => void Logger.error('Failed to create the glasses renewal group', { error }))
    if (!result) return 'failed'

    groupId.current = result.documentGroupId
    const [updated, duplicates] = getDocsUploadStatuses(result, documents)
    // A prescription that we know completes a request, but doesn't make one.
    if (result.documentGroupId)
      for (const known of duplicates) updated[known.title] = { ...known, uploadStatus: UploadStatus.Success }
    setDocuments(updated)
    if (!result.documentGroupId) return 'known'
    return Object.values(updated).some(isUnsent) ? 'failed' : 'sent'
  }

  /** Gives how it went, or nothing while a sending runs. */
  async function triggerUpload() {
    if (status === 'sending') return undefined
    setStatus('sending')
    const outcome = await upload()
    setStatus(outcome)
    return outcome
  }

  return { documents, status, add, remove, triggerUpload }
}
