import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import { useHospitalizationDeclarationsQuery } from '@/api-sdk/be/hospitalizations'
import { useReimbursementRequestsQuery } from '@/api-sdk/be/reimbursementRequests'
import { isSameId, type Id } from '@/api-sdk/core'
import { isUnconfirmed, UploadStatuses } from '@/shared/common-mobile/papers/sending/queue/attempts'
import type { HeldRequest } from '@/shared/common-mobile/papers/sending/queue/heldRequest'
import type { WithAttempts } from '@/shared/common-mobile/papers/sending/queue/rules'
import { documentTitle } from '../../../formats/documentLabels'
import type { BeT } from '../../../typed'
import { isBelgian, type Made } from './queue'

/** What waits for papers: a claim, or a declared stay. */
export interface BlockedRequest {
  kind: 'request' | 'stay'
  id: number
}

const STATUSES = {
  [UploadStatuses.Queued]: 'uploading',
  [UploadStatuses.Uploading]: 'uploading',
  [UploadStatuses.Failed]: 'upload_failed',
  [UploadStatuses.TimedOut]: 'upload_failed',
  // The insurer still has to look at it.
  [UploadStatuses.Succeed]: 'in_progress',
} as const

/** A paper that completes a blocked request does nothing by itself. `useUploadSlots` names the request in its slot. */
function blockedRequestOf({ slot = '' }: HeldRequest) {
  const [, kind, id] = /^(request|stay) (\d+) /.exec(slot) ?? []
  return id ? { kind: kind as BlockedRequest['kind'], id: Number(id) } : undefined
}

/** A request from this device as its row and its page show it, beside the documents on file. */
export function toFileUpload(entry: HeldRequest) {
  const { id, kind, fields, papers } = entry
  const document = kind === 'document' ? (entry.response as Made | null) : null
  return {
    entry,
    id,
    /** The person whom it concerns. */
    userId: Number(fields.beneficiary_id ?? fields.dependent_id) || undefined,
    type: kind === 'document' ? String(fields.document_type ?? document?.type) : kind,
    papers,
    /** Of a stay, in the member's words. */
    description: fields.description as string | undefined,
    status: isUnconfirmed(entry) ? ('unconfirmed' as const) : STATUSES[entry.status],
    progress: entry.progress ?? 0,
    createdAt: entry.createdAt,
    documentId: document?.id,
    completes: blockedRequestOf(entry),
  }
}
export type FileUpload = ReturnType<typeof toFileUpload>

/** A declared stay is no document, but waits among them. */
export const uploadTitle = (upload: FileUpload, t: BeT) =>
  upload.type === 'stay' ? t('app:careCaseJournal.careType.hospitalization') : documentTitle(upload, t)

export const useFileUploads = () => useSelector(({ fileUploads }: WithAttempts<HeldRequest>) => fileUploads)

/** By its own id, or by that of the document which it has become. */
export function useFileUploadSelector(id: Id) {
  const upload = useFileUploads().find((one) => one.id === id || isSameId(toFileUpload(one).documentId, id))
  return useMemo(() => upload && toFileUpload(upload), [upload])
}

/** What runs or has failed. */
export function usePendingFileUploadsSelector() {
  const uploads = useFileUploads()
  return useMemo(
    () =>
      uploads
        .filter((upload) => isBelgian(upload) && upload.status !== UploadStatuses.Succeed)
        .map(toFileUpload),
    [uploads],
  )
}

/** Gives the request while it still waits: it may have been completed from another phone. */
export function useStillBlocked(request: BlockedRequest | undefined) {
  const optionsFor = (kind: BlockedRequest['kind']) =>
    ({ enabled: request?.kind === kind, refetchOnMount: 'always' }) as const
  const { data: claims } = useReimbursementRequestsQuery(undefined, optionsFor('request'))
  const { data: stays } = useHospitalizationDeclarationsQuery(optionsFor('stay'))
  const waiting =
    request?.kind === 'request'
      ? claims
      : stays?.filter(({ status }) => status === 'more_information_required')
  return !waiting || waiting.some(({ id }) => id === request?.id) ? request : undefined
}
