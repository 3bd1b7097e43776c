import { useRef, useState } from 'react'
import type { Id } from '@/api-sdk/core'
import type { DocumentGroupContext } from '@/api-sdk/fr/enums/documents'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import type { FileUpload } from '../uploads/fileUploads'
import { UploadStatus, type LoadedDocument } from './loadedDocuments'
import { useUploadDocuments } from './useUploadDocuments'

/** The server has every paper from elsewhere, so there is no new request. */
export class KnownPapersError extends Error {
  constructor(
    readonly title: string,
    /** Of the same papers as it has them. */
    readonly documentIds: (number | undefined)[],
  ) {
    super()
  }
}

interface Group {
  title: string
  emoji: string
  context?: DocumentGroupContext
}

/**
 * One request whose papers are read together. Each try sends only what hasn't arrived, into the same group. It keeps count
 * outside the page's state, since a try may come after the page is gone.
 */
export function useGroupRequest(
  { title, emoji, context }: Group,
  onQueued?: (fileUri: string, entry: FileUpload) => void,
) {
  const { uploadDocuments } = useUploadDocuments(onQueued)
  const groupId = useRef<Id>(undefined)
  const latest = useRef<Partial<Record<string, UploadStatus>>>({})
  /** By file: the document that we had already. */
  const known = useRef(new Map<string, number>())
  const [statuses, setStatuses] = useState<typeof latest.current>({})

  const statusOf = (fileUri: string) => statuses[fileUri] ?? UploadStatus.NotUploaded

  function mark(outcomes: [fileUri: string, status: UploadStatus][]) {
    latest.current = { ...latest.current, ...Object.fromEntries(outcomes) }
    setStatuses(latest.current)
  }

  /** Gives the documents that we had from elsewhere, and that the request does without. */
  async function send(documents: readonly LoadedDocument[]) {
    const unsent = documents.filter(({ fileUri }) => latest.current[fileUri] !== UploadStatus.Success)
    const result = await uploadDocuments(title, emoji, unsent, groupId.current, context)
    groupId.current = result.documentGroupId
    const errors = result.uploads.map((one) => (one.status === 'rejected' ? one.reason.error : null))
    errors.forEach((error, index) => {
      const { fileUri } = unsent[index]!
      if (isDuplicate(error)) known.current.set(fileUri, error.document_id)
      else known.current.delete(fileUri)
    })

    if (!result.documentGroupId) {
      // Also what an earlier try has counted as sent, since we knew it: it completes a request, but doesn't make one.
      mark(documents.map(({ fileUri }) => [fileUri, UploadStatus.Error]))
      const documentIds = documents.map(({ fileUri }) => known.current.get(fileUri))
      throw new KnownPapersError(title, documentIds)
    }

    const hasArrived = (error: Error | null) => !error || isDuplicate(error)
    mark(
      errors.map((error, index) => [
        unsent[index]!.fileUri,
        hasArrived(error) ? UploadStatus.Success : UploadStatus.Error,
      ]),
    )
    const failure = errors.find((error) => !hasArrived(error))
    if (failure) throw failure
    return documents.filter(({ fileUri }) => known.current.has(fileUri))
  }

  return { send, statusOf }
}
