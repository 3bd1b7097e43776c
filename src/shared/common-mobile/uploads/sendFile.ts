import { createForm, SessionEndedError, type Api, type UploadedFile } from '@/api-sdk/core'
import type { FormFields } from '@/api-sdk/core/http/files'
import { onSignOut } from '@/foundation/signOut'

/** Each report redraws a row and may be saved, so the bar moves in steps. */
const PROGRESS_STEP = 0.02

/** The requests under way, by the address of their file. */
const lines = new Map<string, AbortController>()

onSignOut(() => {
  for (const line of lines.values()) line.abort()
  lines.clear()
})

export const isBeingSent = (fileUri: string) => lines.has(fileUri)

interface Sending {
  path: string
  file: UploadedFile
  fields?: FormFields
  /** From 0 to 1. */
  onProgress?: (ratio: number) => void
}

/** One file in one request, which a sign-out cuts off. Either client will do: the answer comes in its form. */
export async function sendFile<Answer>(api: Pick<Api, 'post'>, { path, file, fields, onProgress }: Sending) {
  if (isBeingSent(file.fileUri)) throw new Error('This file is being sent already')
  const line = new AbortController()
  lines.set(file.fileUri, line)

  let reported = -1
  function onUploadProgress(ratio: number) {
    if (ratio < 1 && Math.abs(ratio - reported) < PROGRESS_STEP) return
    reported = ratio
    onProgress?.(ratio)
  }

  try {
    const form = await createForm([file, fields ?? {}])
    return await api.post<Answer>(path, form, { signal: line.signal, onUploadProgress })
  } catch (error) {
    throw line.signal.aborted ? new SessionEndedError() : error
  } finally {
    lines.delete(file.fileUri)
  }
}
