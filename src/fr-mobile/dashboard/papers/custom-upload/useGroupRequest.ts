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

function outcomeOf(error: Error | null) {
  if (isDuplicate(error)) return UploadStatus.Known
  return error ? UploadStatus.Error : UploadStatus.Success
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
  const [statuses, setStatuses] = useState<typeof latest.current>({})

  const statusOf = (fileUri: string) => statuses[fileUri] ?? UploadStatus.NotUploaded

  /** Gives the documents that we had from elsewhere, and that the request does without. */
  async function send(documents: readonly LoadedDocument[]) {
    const unsent = documents.filter(({ fileUri }) => latest.current[fileUri] !== UploadStatus.Success)
    const result = await uploadDocuments(title, emoji, unsent, groupId.current, context)
    groupId.current = result.documentGroupId
    const errors = result.uploads.map((one) => (one.status === 'rejected' ? one.reason.error : null))
    const outcomes = errors.map((error, index) => [unsent[index]!.fileUri, outcomeOf(error)])
    latest.current = { ...latest.current, ...Object.fromEntries(outcomes) }
    setStatuses(latest.current)

    if (!result.documentGroupId)
      throw new KnownPapersError(
        title,
        errors.map((error) => (isDuplicate(error) ? error.document_id : undefined)),
      )
    const failure = errors.find((error) => error && !isDuplicate(error))
    if (failure) throw failure
    return unsent.filter((_, index) => errors[index])
  }

  return { send, statusOf }
}
