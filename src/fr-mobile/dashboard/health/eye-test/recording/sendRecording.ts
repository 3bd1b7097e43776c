import { useEffect } from 'react'
import { useLatest } from '@/foundation/hooks'
import { files } from '@/platform/files'

/** The member stands in front of a loader, and the line may be dead without saying so. */
const LATEST_ANSWER_MS = 30_000

/** Recordings that an upload deletes. */
const taken = new Set<string>()

export function discardRecording(uri: string) {
  taken.delete(uri)
  return files.remove(uri).catch(() => {})
}

/** For a step that goes away: the test may end just before the next step takes the recording over. */
export const discardUnlessTaken = (uri: string) =>
  queueMicrotask(() => void (taken.has(uri) || discardRecording(uri)))

/** Sends a recording, and deletes it whatever comes of that. */
export async function sendRecording<Answer>(uri: string, send: (uri: string) => Promise<Answer>) {
  taken.add(uri)
  let timer: ReturnType<typeof setTimeout> | undefined
  const isLate = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('No answer came')), LATEST_ANSWER_MS)
  })
  try {
    return await Promise.race([send(uri), isLate])
  } finally {
    clearTimeout(timer)
    void discardRecording(uri)
  }
}

export interface Upload<Answer> {
  uri: string
  /** How long the loader shows before, in milliseconds. */
  delay: number
  send(uri: string): Promise<Answer>
  /** Gets the answer while it is still awaited, and must handle its failure. */
  onSent(answer: Promise<Answer>): void
}

/** Sends a recording once while its loader shows. A step that is left before only deletes it. */
export function useUpload<Answer>(upload: Upload<Answer>) {
  const latest = useLatest(upload)
  const { uri, delay } = upload

  useEffect(() => {
    taken.add(uri)
    let isSent = false
    const timer = setTimeout(() => {
      isSent = true
      const { send, onSent } = latest.current
      onSent(sendRecording(uri, send))
    }, delay)
    return () => {
      clearTimeout(timer)
      if (!isSent) void discardRecording(uri)
    }
  }, [uri, delay, latest])
}
