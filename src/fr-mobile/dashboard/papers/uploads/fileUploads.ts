// The list of uploads. It loads with the store, before sign-in, so the sending lives elsewhere.
import type { Id } from '@/api-sdk/core'
import { isSameId } from '@/api-sdk/core/cache/keys'
import type { FormFields } from '@/api-sdk/core/http/files'
import { FileUploadCategory } from '@/api-sdk/fr/enums/documents'
import type { NewGroup } from '@/api-sdk/fr/insurance/documentGroups'
import { wholeList } from '@/api-sdk/core/shape'
import type { NamedFile } from '@/platform/files'
import { isFileRefused } from '@/shared/common-mobile/papers/sending/checkFile'
import { isDuplicate } from '@/shared/common-mobile/papers/sending/duplicate'
import {
  attemptShape,
  attemptsReducer,
  isNotSent,
  newAttempt,
  UploadStatuses,
  type Attempt,
} from '@/shared/common-mobile/papers/sending/queue/attempts'
import { heldRequestShape, type HeldRequest } from '@/shared/common-mobile/papers/sending/queue/heldRequest'
import { parseFileNameFromUri, parseMimeType } from '@/foundation/files'
import { generateStringIdentifier } from '@/foundation/identifiers'
import { stripNonAsciiCharacters } from '@/foundation/strings'

/** Papers that are read together, by the group that is made for them. All tries share the key. */
export interface SharedRequest extends NewGroup {
  key: string
}

/** One paper on its way. Its own file is the copy that is sent, or the first page of several. */
export interface FileUpload extends Attempt, NamedFile {
  /** The copies of all its pages, where there are several. They leave as one file, which `fileOf` makes. */
  pages?: readonly NamedFile[]
  mimeType: string | null
  fileCategory: FileUploadCategory | null
  postUrl: string | null
  /** Also names the attempt's subject: the claim or the group that the file is for. */
  postData: FormFields | null
  request?: SharedRequest
}

/** A document as the server answers its upload, with the server's keys. */
export interface CreatedDocument {
  id: number
  type: string
  policy_scoped_id?: number
}

type NewUpload = { fileUri: string; id?: string; fileName?: string | null } & Partial<
  Pick<FileUpload, 'fileCategory' | 'postUrl' | 'postData' | 'slot' | 'request' | 'mimeType' | 'pages'>
>

export const FileUpload = ({
  id = generateStringIdentifier(),
  fileUri,
  fileName,
  mimeType,
  ...target
}: NewUpload): FileUpload => ({
  ...newAttempt(id),
  fileCategory: target.fileCategory ?? null,
  fileUri: fileUri.startsWith('/') ? `file://${fileUri}` : fileUri,
  fileName: stripNonAsciiCharacters(fileName || parseFileNameFromUri(fileUri)),
  mimeType: mimeType || parseMimeType(fileUri),
  postUrl: target.postUrl ?? null,
  postData: target.postData ?? null,
  // Another photo can take its place from wherever it waits.
  slot: target.slot ?? id,
  request: target.request,
  pages: target.pages,
})

/** Messages to the support wait among the papers. They have no category. */
export const FileUploadReducer = attemptsReducer<FileUpload | HeldRequest>()

/** Of the two kinds: a paper is a file, and a message holds some. */
export const fileUploadShape = {
  ...attemptShape,
  'fileUri?': 'string',
  'fileName?': 'string',
  'pages?': wholeList({ fileUri: 'string', fileName: 'string' }),
  'papers?': heldRequestShape.papers,
} as const

type State = { fileUploads: FileUpload[] }

export const pagesOf = (entry: FileUpload): readonly NamedFile[] => entry.pages ?? [entry]

export const isClaimDocument = ({ fileCategory }: FileUpload) =>
  fileCategory === FileUploadCategory.insuranceDocument

export const isForClaim = ({ postData }: FileUpload, careEventId: Id) =>
  String(postData?.related_care_event_id) === String(careEventId)

export const isForGroup = ({ postData }: FileUpload, groupId: Id) =>
  String(postData?.document_group_id) === String(groupId)

/** The request or the claim that it was sent for is no more. It may have been deleted on another phone. */
export const hasLostItsRequest = ({ error, postData }: Pick<FileUpload, 'error' | 'postData'>) =>
  error?.status === 404 && Boolean(postData?.document_group_id || postData?.related_care_event_id)

/** What its row and its pages say of it, and whether it can be sent again. */
export function stateOf(entry: FileUpload) {
  if (entry.response) return 'sent'
  if (!isNotSent(entry)) return 'sending'
  // After a restart, until the server has been asked whether it has arrived.
  if (entry.isInDoubt) return 'checking'
  // These would be refused for ever: another photo has to take their place.
  if (isDuplicate(entry.error)) return 'known'
  return isFileRefused(entry.error) ? 'refused' : 'failed'
}

export const areTogether = (one: FileUpload, other: FileUpload) =>
  !!one.request && one.request.key === other.request?.key

export const selectUpload = ({ fileUploads }: State, id: string) =>
  fileUploads.find((entry) => entry.id === id)

/** The latest try from one place. While it begins, the former one is still there. */
export const latestFrom = (slot: string, uploads: readonly FileUpload[]) =>
  uploads.filter((entry) => entry.slot === slot).at(-1)

/** The claim documents that the server hasn't confirmed. A new list each time. */
export const selectPendingUploads = ({ fileUploads }: State) =>
  fileUploads.filter((entry) => isClaimDocument(entry) && !entry.response)

/** The upload that has just made this document, until its row has been highlighted. */
export const selectUploadOfDocument = ({ fileUploads }: State, documentId: number | string) =>
  fileUploads.find(
    (entry) =>
      isClaimDocument(entry) &&
      !entry.isSeen &&
      isSameId((entry.response as CreatedDocument[] | null)?.[0]?.id, documentId),
  )

/** The copies that still have to be sent. */
export const copiesToKeep = ({ fileUploads }: { fileUploads: (FileUpload | HeldRequest)[] }) =>
  fileUploads.flatMap((entry) => {
    if (entry.status === UploadStatuses.Succeed) return []
    return ('papers' in entry ? entry.papers : pagesOf(entry)).map(({ fileUri }) => fileUri)
  })
