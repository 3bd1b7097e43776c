// The list of what waits to be sent. It loads with the store, before sign-in, so the sending lives elsewhere.
import { createSlice, type PayloadAction, type Reducer } from '@reduxjs/toolkit'
import type { Id, RequestError } from '@/api-sdk/core'
import { generateStringIdentifier } from '@/foundation/identifiers'
import type { FileRefusal } from '../checkFile'
import type { DuplicateError } from '../duplicate'

export const UploadStatuses = {
  Queued: 'queued',
  Uploading: 'uploading',
  Failed: 'failed',
  TimedOut: 'timedout',
  Succeed: 'succeed',
} as const
export type UploadStatuses = (typeof UploadStatuses)[keyof typeof UploadStatuses]

/**
 * One request with its papers, from the member's press until the server is known to hold it. A country's entries
 * add what its request is made from.
 */
export interface Attempt {
  id: string
  /** In UTC, as "2025-03-07 09:41:00.000". A retry doesn't renew it. */
  createdAt: string
  /** When its current try began, in milliseconds. */
  triedAt?: number
  status: UploadStatuses
  /** The one place that it was sent from. A new attempt from there takes the place of the last, whatever has changed. */
  slot?: string
  /** By somebody who isn't signed in. Nobody can claim it later, so it goes with the end of the app. */
  isVisitors?: true
  /** What the server held before the first request, and so can't have come from it. Absent until that one leaves. */
  earlierIds?: Id[]
  /** No list that the sender may read shows what it makes, so a lost answer can't be settled. */
  isUnlisted?: boolean
  /** It was cut short, and the server hasn't been asked yet whether it arrived. */
  isInDoubt?: boolean
  /** Whether nothing that the server has listed since the last try can be this. Absent while it hasn't listed any. */
  isMissing?: boolean
  /** From 0 to 1. */
  progress?: number
  error:
    | (Pick<RequestError, 'name' | 'status' | 'kivocode'> &
        Partial<Pick<DuplicateError, 'document_id'>> &
        FileRefusal)
    | null
  /** The request's answer, or what was found on the server in its place. */
  response: unknown
  /** The member has seen it among what has arrived, so only the page that it was sent from still asks for it. */
  isSeen?: boolean
}

/** For the `saved` of a country's store, beside the fields of its own. */
export const attemptShape = {
  id: 'string',
  createdAt: 'string',
  status: 'string',
  'earlierIds?': ['id'],
} as const

export const newAttempt = (id = generateStringIdentifier()): Attempt => ({
  id,
  createdAt: new Date().toISOString().replace('T', ' ').replace('Z', ''),
  triedAt: Date.now(),
  status: UploadStatuses.Queued,
  error: null,
  response: null,
})

export const isNotSent = ({ status }: Attempt) =>
  status === UploadStatuses.Failed || status === UploadStatuses.TimedOut

/** Its request has left, and nobody can tell whether it has arrived. */
export const mayHaveArrived = ({ isUnlisted, earlierIds }: Attempt) => Boolean(isUnlisted && earlierIds)

/** It has failed, but may have arrived all the same, as far as the server has told. A refusal is an answer too. */
export const isUnconfirmed = (attempt: Attempt) =>
  isNotSent(attempt) &&
  !!attempt.earlierIds &&
  !attempt.error?.status &&
  (!!attempt.isUnlisted || !attempt.isMissing)

/** The server has said no, and may say so for ever. */
export const isRefused = ({ error }: Pick<Attempt, 'error'>) => !!error?.status && error.status < 500

type About<More = unknown> = PayloadAction<{ id: string } & More>

const without = (list: Attempt[], id: string) => list.filter((entry) => entry.id !== id)

/** The request of a removed entry may still report, which changes nothing. */
function change(list: Attempt[], id: string, fields: Partial<Attempt>) {
  const entry = list.find((one) => one.id === id)
  if (entry) Object.assign(entry, fields)
}

const moveTo = (list: Attempt[], id: string, status: UploadStatuses, outcome?: Partial<Attempt>) =>
  change(list, id, { status, error: null, response: null, isInDoubt: false, ...outcome })

const slice = createSlice({
  name: 'fileUploads',
  initialState: [] as Attempt[],
  reducers: {
    add(list, { payload }: PayloadAction<Attempt>) {
      if (list.some(({ id }) => id === payload.id))
        throw new Error('Trying to upload a file with the same id as an existing one.')
      list.push({ ...payload })
    },
    remove: (list, { payload }: About) => without(list, payload.id),
    clear: () => [],
    /** At a start, when no page is open that could ask for them. */
    clearEnded: (list) => list.filter(({ isVisitors, isSeen }) => !isVisitors && !isSeen),
    see: (list, { payload }: About) => change(list, payload.id, { isSeen: true }),
    start: (list, { payload: { id, triedAt } }: About<{ triedAt: number }>) =>
      moveTo(list, id, UploadStatuses.Uploading, { triedAt, isMissing: undefined }),
    complete: (list, { payload: { id, fields } }: About<{ fields: Partial<Attempt> }>) =>
      change(list, id, fields),
    leave: (list, { payload: { id, earlierIds } }: About<{ earlierIds: Id[] }>) =>
      change(list, id, { earlierIds }),
    progress: (list, { payload }: About<{ ratio: number }>) =>
      change(list, payload.id, { progress: payload.ratio }),
    fail(list, { payload: { id, error } }: About<{ error: NonNullable<Attempt['error']> }>) {
      const { name, status, kivocode, document_id, reason, index } = error
      moveTo(list, id, UploadStatuses.Failed, {
        error: { name, status, kivocode, document_id, reason, index },
      })
    },
    timeOut: (list, { payload: { id, isInDoubt } }: About<{ isInDoubt: boolean }>) =>
      moveTo(list, id, UploadStatuses.TimedOut, { isInDoubt }),
    endDoubt: (list, { payload: { id, isMissing } }: About<{ isMissing?: boolean }>) =>
      change(list, id, { isInDoubt: false, isMissing }),
    succeed: (list, { payload: { id, response } }: About<{ response: unknown }>) =>
      moveTo(list, id, UploadStatuses.Succeed, { response }),
  },
})

/** The slice `fileUploads` of a country's store. It keeps the fields that the country adds to its entries. */
export const attemptsReducer = <Entry extends Attempt>() => slice.reducer as unknown as Reducer<Entry[]>

/** Only the queue dispatches the `steps`. */
export const {
  add: addAttempt,
  remove: removeAttempt,
  clear: clearAttempts,
  clearEnded: clearEndedAttempts,
  see: seeAttempt,
  ...steps
} = slice.actions
