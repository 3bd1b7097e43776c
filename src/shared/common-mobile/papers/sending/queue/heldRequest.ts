// Apart from the sending, since it loads with the store.
import type { UnknownAction } from '@reduxjs/toolkit'
import type { FilePart } from '@/api-sdk/core'
import type { FormFields } from '@/api-sdk/core/http/files'
import { orNull, wholeList, type Shape } from '@/api-sdk/core/shape'
import { attemptShape, attemptsReducer, UploadStatuses, type Attempt } from './attempts'

/**
 * A request that holds several papers, or none: a claim, a stay, an authorisation, a message to the support. It is all
 * that it takes to make the request again, also after a restart.
 */
export interface HeldRequest extends Attempt {
  /** Which of the country's requests this is, such as "claim". */
  kind: string
  /** Whom and what it is for, in the words in which the API tells of it again. None where it never does. */
  subject?: string
  path: string
  fields: FormFields
  papers: FilePart[]
}

const attempts = attemptsReducer<HeldRequest>()

/** The slice `fileUploads`. What a member wrote, such as a diagnosis, is forgotten once the server has it. */
export function heldRequestsReducer(list: HeldRequest[] | undefined, action: UnknownAction) {
  const next = attempts(list, action)
  const isSpent = ({ status, fields }: HeldRequest) =>
    status === UploadStatuses.Succeed && Object.keys(fields).length > 0
  return next.some(isSpent) ? next.map((entry) => (isSpent(entry) ? { ...entry, fields: {} } : entry)) : next
}

/** For the `saved` of a country's store. */
export const heldRequestShape = {
  ...attemptShape,
  kind: 'string',
  'subject?': 'string',
  path: 'string',
  fields: { '*': orNull('unknown') },
  // Without one of its papers, the request would be another.
  papers: wholeList({ fileUri: 'string', fileName: 'string', filePostDataName: 'string' }),
} satisfies Shape<HeldRequest>

/** The `copiesToKeep` of a country whose papers all go in such requests. */
export const copiesOfRequests = ({ fileUploads }: { fileUploads: HeldRequest[] }) =>
  fileUploads.flatMap(({ status, papers }) =>
    status === UploadStatuses.Succeed ? [] : papers.map(({ fileUri }) => fileUri),
  )
