import type { UnknownAction, ThunkAction } from '@reduxjs/toolkit'
import { SessionEndedError, type Api, type RequestError } from '@/api-sdk/core'
import { FileUploadCategory } from '@/api-sdk/fr/enums/documents'
import { isBeingSent, sendFile } from '@/shared/common-mobile/uploads/sendFile'
import { datetimeFromString } from '@/foundation/dates'
import { fileExists } from '@/foundation/files'
import type { FrState } from '../../../store/frStore'
import { selectUpload, steps, UploadStatuses } from './fileUploads'

export type Operation<Result = void> = ThunkAction<Result, FrState, unknown, UnknownAction>

/** Sends one entry of the list, and records how it goes. Give it a client that is pinned to the session. */
export const doFileUploadAction =
  <Answer>({ id, api }: { id: string; api: Pick<Api, 'post'> }): Operation<Promise<Answer>> =>
  async (dispatch, getState) => {
    const entry = selectUpload(getState(), id)
    if (!entry?.postUrl) throw new Error(`Could not find the fileUpload id ${id}`)
    const { fileUri, fileName, mimeType, fileCategory } = entry
    dispatch(steps.start({ id }))
    try {
      const response = await sendFile<Answer>(api, {
        path: entry.postUrl,
        file: { fileUri, fileName, mimeType, filePostDataName: fileName },
        fields: entry.postData ?? {},
        onProgress: (ratio) => dispatch(steps.progress({ id, ratio })),
      })
      // A proxy's page with status 200 must not cost the only copy.
      if (fileCategory === FileUploadCategory.insuranceDocument && !Array.isArray(response)) {
        throw new Error('The answer names no document')
      }
      dispatch(steps.succeed({ id, response }))
      return response
    } catch (cause) {
      if (cause instanceof SessionEndedError) throw cause
      const error = (await fileExists(fileUri))
        ? (cause as RequestError)
        : new Error(`Could not find the source file referenced by fileUpload id ${id}: "${fileUri}"`)
      dispatch(steps.fail({ id, error }))
      throw error
    }
  }

/** Marks as not sent what has been under way for too long, and at once what the end of the app cut short. */
export const timeoutStaleUploadsAction =
  (limitInSeconds = 300): Operation =>
  (dispatch, getState) => {
    for (const { id, status, fileUri, createdAt } of getState().fileUploads) {
      if (status !== UploadStatuses.Queued && status !== UploadStatuses.Uploading) continue
      const isStale = datetimeFromString(createdAt).getTime() + limitInSeconds * 1000 < Date.now()
      if (isStale || !isBeingSent(fileUri)) dispatch(steps.timeOut({ id }))
    }
  }
