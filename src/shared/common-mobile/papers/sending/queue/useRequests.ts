import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import { useDispatch } from 'react-redux'
import { useApiSdk, type Tools } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { noteKept } from '../../../forms/failures'
import type { Queue } from './createQueue'
import type { HeldRequest } from './heldRequest'
import { holdRequest, type NewRequest } from './requests'
import type { WithAttempts } from './rules'
import { useFormSlot } from './useFormSlot'

export interface RequestQueue extends Queue<HeldRequest> {
  /** The server holds one more: refresh the lists that show it. */
  onSent?(tools: Tools, answer: unknown): void
}

interface Options {
  anyKind?: boolean
  /** From now on the request outlasts its screen. */
  onQueued?(entry: HeldRequest): void
}

/**
 * For a screen that waits for the outcome. `send` and `retry` fail with the request's error, and go on when the screen
 * is left: what has failed waits in the queue. Neither comes to an end once the member has signed out.
 */
export function useRequests<Answer = unknown>(queue: RequestQueue) {
  const dispatch = useDispatch<ThunkDispatch<WithAttempts<HeldRequest>, unknown, UnknownAction>>()
  const sdk = useApiSdk()
  /** Of the screen, for a request that names none. */
  const ownSlot = useFormSlot()

  const remove = (entry: HeldRequest) => void dispatch(queue.remove(entry))

  function onSent(entry: HeldRequest, tools: Tools, answer: unknown) {
    queue.onSent?.(tools, answer)
    // It is kept only where a later attempt may be compared with it.
    if (!entry.subject) remove(entry)
  }

  const send = (request: NewRequest, { onQueued, ...options }: Options = {}) =>
    new Promise<Answer>((resolve, reject) => {
      const tools = createTools(sdk)
      let sent: HeldRequest | undefined
      const sending = {
        tools,
        api: tools.api,
        prepare: () => holdRequest({ ...request, slot: request.slot ?? ownSlot }, options),
        onQueued(entry: HeldRequest) {
          sent = entry
          onQueued?.(entry)
        },
        onComplete(error: Error | null, answer?: unknown) {
          if (error && sent) noteKept(error)
          if (error) return reject(error)
          if (sent) onSent(sent, tools, answer)
          return resolve(answer as Answer)
        },
      }
      void dispatch(queue.start(sending))
    })

  const retry = (entry: HeldRequest) =>
    new Promise<void>((resolve, reject) => {
      const tools = createTools(sdk)
      const onComplete = (error: Error | null, answer?: unknown) => {
        if (error) return reject(error)
        onSent(entry, tools, answer)
        return resolve()
      }
      dispatch(queue.retry(entry, { tools, api: tools.api, onComplete }))
    })

  return { send, retry, remove }
}
