import { createForm, SessionEndedError, type Api, type FilePart } from '@/api-sdk/core'
import type { FormFields } from '@/api-sdk/core/http/files'
import { onSignOut } from '@/foundation/signOut'

/** Each report redraws a row and may be saved, so the bar moves in steps. */
const PROGRESS_STEP = 0.02

/**
 * Phones send few requests to one server at a time. The others fall silent until they are given up, and so does all that
 * the app reads meanwhile. So of very many papers, the rest waits here, and some room is left.
 */
const MOST_AT_ONCE = 3
let underWay = 0
const waiting: (() => void)[] = []

async function inTurn<Answer>(send: () => Promise<Answer>) {
  if (underWay < MOST_AT_ONCE) underWay++
  else await new Promise<void>((resolve) => waiting.push(resolve))
  try {
    return await send()
  } finally {
    const next = waiting.shift()
    if (next) next()
    else underWay--
  }
}

/** The requests under way or waiting, each with the addresses of its files. */
const lines = new Map<AbortController, string[]>()

onSignOut(() => {
  for (const line of lines.keys()) line.abort()
  lines.clear()
})

interface Sending {
  path: string
  fields?: FormFields
  /** From 0 to 1. */
  onProgress?: (ratio: number) => void
}

/** Several files in one request, which a sign-out cuts off. Either client will do: the answer comes in its form. */
export async function sendFiles<Answer>(
  api: Pick<Api, 'post'>,
  { path, files, fields, onProgress }: Sending & { files: FilePart[] },
) {
  const uris = files.map(({ fileUri }) => fileUri)
  if ([...lines.values()].flat().some((uri) => uris.includes(uri)))
    throw new Error('This file is being sent already')
  const line = new AbortController()
  lines.set(line, uris)

  let reported = -1
  function onUploadProgress(ratio: number) {
    if (ratio < 1 && Math.abs(ratio - reported) < PROGRESS_STEP) return
    reported = ratio
    onProgress?.(ratio)
  }

  try {
    return await inTurn(async () => {
      const form = await createForm([...files, fields ?? {}])
      return api.post<Answer>(path, form, { signal: line.signal, onUploadProgress })
    })
  } catch (error) {
    throw line.signal.aborted ? new SessionEndedError() : error
  } finally {
    lines.delete(line)
  }
}

export const sendFile = <Answer>(
  api: Pick<Api, 'post'>,
  { file, ...sending }: Sending & { file: FilePart },
) => sendFiles<Answer>(api, { ...sending, files: [file] })
