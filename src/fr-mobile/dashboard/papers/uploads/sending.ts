/*
 * Sends an entry that is already in the list and records each step of it in the store.
 * `doFileUploadAction` finds the entry by id, marks it as running and leaves the request to
 * `post`, which can still turn a claim document's failure into a success if the document turns out
 * to have arrived. `timeoutStaleUploadsAction` reads the same running marks to tell an upload
 * under way from one that was cut short.
 */
import type { UnknownAction, ThunkAction } from '@reduxjs/toolkit'
import { SessionEndedError, type Api, type RequestError, type Tools } from '@/api-sdk/core'
import { sendFile } from '@/shared/common-mobile/uploads/sendFile'
import { datetimeFromString } from '@/foundation/dates'
import { fileExists } from '@/foundation/files'
import type { FrState } from '../../../store/frStore'
import { isClaimDocument, selectUpload, steps, UploadStatuses, type FileUpload } from './fileUploads'
import { isRunning, markAsRunning } from './running'
import { findArrivalAction } from './settling'

export type Operation<Result = void> = ThunkAction<Result, FrState, unknown, UnknownAction>

interface Request {
  id: string
  tools: Tools
  /** Pinned to the session. */
  api: Pick<Api, 'post'>
}

const post =
  (entry: FileUpload, path: string, { id, tools, api }: Request): Operation<Promise<unknown>> =>
  async (dispatch) => {
    const { fileUri, fileName, mimeType } = entry
    try {
      const response = await sendFile(api, {
        path,
        file: { fileUri, fileName, mimeType, filePostDataName: fileName },
        fields: entry.postData ?? {},
        onProgress: (ratio) => dispatch(steps.progress({ id, ratio })),
      })
      // A proxy's page with status 200 must not cost the only copy.
      if (isClaimDocument(entry) && !Array.isArray(response)) throw new Error('The answer names no document')
      return response
    } catch (error) {
      // The error thrown above for an answer that isn't a list lands here too, so that paper is
      // also looked for before it counts as failed.
      if (error instanceof SessionEndedError || !isClaimDocument(entry)) throw error
      const document = await dispatch(findArrivalAction(entry, error as RequestError, tools))
      if (!document) throw error
      // In a list, like the server's usual answer, since `selectUploadOfDocument` reads the id
      // from the first item.
      return [document]
    }
  }

/** Sends one entry of the list, and records how it goes. */
export const doFileUploadAction =
  <Answer>(request: Request): Operation<Promise<Answer>> =>
  async (dispatch, getState) => {
    const { id } = request
    const entry = selectUpload(getState(), id)
    if (!entry?.postUrl) throw new Error(`Could not find the fileUpload id ${id}`)
    // Marked before its status changes, because an uploading entry without a mark would be taken
    // for one that was cut short.
    const stop = markAsRunning(entry)
    dispatch(steps.start({ id }))
    try {
      const response = await dispatch(post(entry, entry.postUrl, request))
      dispatch(steps.succeed({ id, response }))
      return response as Answer
    } catch (cause) {
      // The end of the session isn't recorded as a failure of the paper.
      if (cause instanceof SessionEndedError) throw cause
      // A missing file replaces the original cause, since sending again can't help without it.
      const error = (await fileExists(entry.fileUri))
        ? (cause as RequestError)
        : new Error(`Could not find the source file referenced by fileUpload id ${id}: "${entry.fileUri}"`)
      dispatch(steps.fail({ id, error }))
      throw error
    } finally {
      // Runs on every way out. A mark left behind would make the entry look busy, and only the
      // time limit could then end it.
      stop()
    }
  }

/** Marks as not sent what has been under way for too long, and at once what the end of the app cut short. */
export const timeoutStaleUploadsAction =
  (limitInSeconds = 300): Operation =>
  (dispatch, getState) => {
    for (const entry of getState().fileUploads) {
      const { id, status, createdAt } = entry
      if (status !== UploadStatuses.Queued && status !== UploadStatuses.Uploading) continue
      // Counted from the entry's creation, so time spent waiting is included: with the default
      // 300, one created at 12:00:00 is stale just after 12:05:00.
      const isStale = datetimeFromString(createdAt).getTime() + limitInSeconds * 1000 < Date.now()
      const isCutShort = !isRunning(entry)
      // Only an entry that isn't running is put in doubt. One that is still running but too old is
      // timed out without it.
      if (isStale || isCutShort) dispatch(steps.timeOut({ id, isInDoubt: isCutShort }))
    }
  }
