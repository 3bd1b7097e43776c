// The list of uploads. It loads with the store, before sign-in, so the sending lives elsewhere.
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Id, RequestError } from '@/api-sdk/core'
import type { FormFields } from '@/api-sdk/core/http/files'
import { FileUploadCategory } from '@/api-sdk/fr/enums/documents'
import { isDuplicate } from '@/shared/common-mobile/uploads/duplicate'
import { parseFileNameFromUri, parseMimeType } from '@/foundation/files'
import { generateStringIdentifier } from '@/foundation/identifiers'
import { stripNonAsciiCharacters } from '@/foundation/strings'

export const UploadStatuses = {
  Queued: 'queued',
  Uploading: 'uploading',
  Failed: 'failed',
  TimedOut: 'timedout',
  Succeed: 'succeed',
} as const
export type UploadStatuses = (typeof UploadStatuses)[keyof typeof UploadStatuses]

export interface FileUpload {
  id: string
  /** In UTC, as "2025-03-07 09:41:00.000". A retry doesn't renew it. */
  createdAt: string
  status: UploadStatuses
  fileCategory: FileUploadCategory | null
  fileUri: string
  fileName: string
  mimeType: string | null
  postUrl: string | null
  /** Also names the attempt's subject: the claim or the group that the file is for. */
  postData: FormFields | null
  /** Which of its subject's papers this is. A new attempt for a slot takes the place of the last. */
  slot?: string
  /** What was on file before the paper's first attempt, and so can't have come from it. */
  earlierDocumentIds?: number[]
  /** It was cut short, and the server hasn't been asked yet whether the file arrived. */
  isInDoubt?: boolean
  /** From 0 to 1. */
  progress?: number
  error: Pick<RequestError, 'name' | 'status' | 'kivocode'> | null
  /** As the client gave it. For a claim document: `CreatedDocument[]`. */
  response: unknown
}

/** A document as the server answers its upload, with the server's keys. */
export interface CreatedDocument {
  id: number
  type: string
  policy_scoped_id?: number
}

type NewUpload = { fileUri: string; id?: string; fileName?: string | null } & Partial<
  Pick<FileUpload, 'fileCategory' | 'postUrl' | 'postData' | 'slot' | 'mimeType'>
>

export const FileUpload = ({ id, fileUri, fileName, mimeType, ...target }: NewUpload): FileUpload => ({
  id: id || generateStringIdentifier(),
  createdAt: new Date().toISOString().replace('T', ' ').replace('Z', ''),
  status: UploadStatuses.Queued,
  fileCategory: target.fileCategory ?? null,
  fileUri: fileUri.startsWith('/') ? `file://${fileUri}` : fileUri,
  fileName: stripNonAsciiCharacters(fileName || parseFileNameFromUri(fileUri)),
  mimeType: mimeType || parseMimeType(fileUri),
  postUrl: target.postUrl ?? null,
  postData: target.postData ?? null,
  slot: target.slot,
  error: null,
  response: null,
})

type About<More = unknown> = PayloadAction<{ id: string } & More>

const without = (list: FileUpload[], id: string) => list.filter((entry) => entry.id !== id)

/** The request of a removed entry may still report, which changes nothing. */
function change(list: FileUpload[], id: string, fields: Partial<FileUpload>) {
  const entry = list.find((one) => one.id === id)
  if (entry) Object.assign(entry, fields)
}

const moveTo = (list: FileUpload[], id: string, status: UploadStatuses, outcome?: Partial<FileUpload>) =>
  change(list, id, { status, error: null, response: null, isInDoubt: false, ...outcome })

const slice = createSlice({
  name: 'fileUploads',
  initialState: [] as FileUpload[],
  reducers: {
    add(list, { payload }: PayloadAction<FileUpload>) {
      if (list.some(({ id }) => id === payload.id))
        throw new Error('Trying to upload a file with the same id as an existing one.')
      list.push({ ...payload })
    },
    remove: (list, { payload }: About) => without(list, payload.id),
    clear: () => [],
    start: (list, { payload }: About) => moveTo(list, payload.id, UploadStatuses.Uploading),
    progress: (list, { payload }: About<{ ratio: number }>) =>
      change(list, payload.id, { progress: payload.ratio }),
    fail(list, { payload: { id, error } }: About<{ error: RequestError }>) {
      if (isDuplicate(error)) return without(list, id)
      const { name, status, kivocode } = error
      return moveTo(list, id, UploadStatuses.Failed, { error: { name, status, kivocode } })
    },
    timeOut: (list, { payload: { id, isInDoubt } }: About<{ isInDoubt: boolean }>) =>
      moveTo(list, id, UploadStatuses.TimedOut, { isInDoubt }),
    endDoubt: (list, { payload }: About) => change(list, payload.id, { isInDoubt: false }),
    succeed: (list, { payload: { id, response } }: About<{ response: unknown }>) =>
      moveTo(list, id, UploadStatuses.Succeed, { response }),
  },
})

export const FileUploadReducer = slice.reducer

/** Only the sending dispatches the `steps`. */
export const {
  add: fileUploadAddAction,
  remove: fileUploadRemoveAction,
  clear: fileUploadClearAction,
  ...steps
} = slice.actions

type State = { fileUploads: FileUpload[] }

export const isClaimDocument = ({ fileCategory }: FileUpload) =>
  fileCategory === FileUploadCategory.insuranceDocument

export const isNotSent = ({ status }: FileUpload) =>
  status === UploadStatuses.Failed || status === UploadStatuses.TimedOut

export const isForClaim = ({ postData }: FileUpload, careEventId: Id) =>
  String(postData?.related_care_event_id) === String(careEventId)

export const isForGroup = ({ postData }: FileUpload, groupId: Id) =>
  String(postData?.document_group_id) === String(groupId)

export const selectUpload = ({ fileUploads }: State, id: string) =>
  fileUploads.find((entry) => entry.id === id)

/** The claim documents that the server hasn't confirmed. A new list each time. */
export const selectPendingUploads = ({ fileUploads }: State) =>
  fileUploads.filter((entry) => isClaimDocument(entry) && !entry.response)

/** The upload that has just made this document, until its row has been highlighted. */
export const selectUploadOfDocument = ({ fileUploads }: State, documentId: number | string) =>
  fileUploads.find(
    (entry) => isClaimDocument(entry) && (entry.response as CreatedDocument[] | null)?.[0]?.id === documentId,
  )
