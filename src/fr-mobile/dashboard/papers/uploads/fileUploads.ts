// The list of uploads. It loads with the store, before sign-in, so the sending lives elsewhere.
import type { RequestError } from '@/api-sdk/core'
import type { FormFields } from '@/api-sdk/core/http/files'
import { FileUploadCategory } from '@/api-sdk/fr/enums/documents'
import { baseAction, reducerOf } from '@/api-sdk/fr/store/kit'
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
  postData: FormFields | null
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
  Pick<FileUpload, 'fileCategory' | 'postUrl' | 'postData' | 'mimeType'>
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
  error: null,
  response: null,
})

type ById = { id: string }
type Progress = ById & { ratio: number }
type Failure = ById & { error: RequestError }
type Success = ById & { response: unknown }

export const fileUploadAddAction = baseAction<FileUpload>('fr-shared/FILE_UPLOAD_ADD')
export const fileUploadRemoveAction = baseAction<ById>('fr-shared/FILE_UPLOAD_REMOVE')
export const fileUploadClearAction = baseAction<void>('fr-shared/FILE_UPLOAD_CLEAR')

/** Only the sending dispatches these. */
export const steps = {
  start: baseAction<ById>('fr-shared/FILE_UPLOAD_START'),
  progress: baseAction<Progress>('fr-shared/FILE_UPLOAD_PROGRESS_UPDATE'),
  fail: baseAction<Failure>('fr-shared/FILE_UPLOAD_FAIL'),
  timeOut: baseAction<ById>('fr-shared/FILE_UPLOAD_TIMEDOUT'),
  succeed: baseAction<Success>('fr-shared/FILE_UPLOAD_SUCCESS'),
}

const has = (list: FileUpload[], id: string) => list.some((entry) => entry.id === id)
const without = (list: FileUpload[], { id }: ById) => list.filter((entry) => entry.id !== id)
const change = (list: FileUpload[], id: string, fields: Partial<FileUpload>) =>
  has(list, id) ? list.map((entry) => (entry.id === id ? { ...entry, ...fields } : entry)) : list
const moveTo = (list: FileUpload[], id: string, status: UploadStatuses, outcome?: Partial<FileUpload>) =>
  change(list, id, { status, error: null, response: null, ...outcome })

export const FileUploadReducer = reducerOf<FileUpload[]>([], {
  [fileUploadAddAction.type](list, entry: FileUpload) {
    if (has(list, entry.id)) throw new Error('Trying to upload a file with the same id as an existing one.')
    return [...list, { ...entry }]
  },
  [steps.start.type]: (list, { id }: ById) => moveTo(list, id, UploadStatuses.Uploading),
  [steps.progress.type]: (list, { id, ratio }: Progress) => change(list, id, { progress: ratio }),
  [steps.fail.type](list, { id, error }: Failure) {
    if (isDuplicate(error)) return without(list, { id })
    const { name, status, kivocode } = error
    return moveTo(list, id, UploadStatuses.Failed, { error: { name, status, kivocode } })
  },
  [steps.timeOut.type]: (list, { id }: ById) => moveTo(list, id, UploadStatuses.TimedOut),
  [steps.succeed.type]: (list, { id, response }: Success) =>
    moveTo(list, id, UploadStatuses.Succeed, { response }),
  [fileUploadRemoveAction.type]: without,
  [fileUploadClearAction.type]: () => [],
})

type State = { fileUploads: FileUpload[] }

const isClaimDocument = ({ fileCategory }: FileUpload) =>
  fileCategory === FileUploadCategory.insuranceDocument

export const isNotSent = ({ status }: FileUpload) =>
  status === UploadStatuses.Failed || status === UploadStatuses.TimedOut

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
