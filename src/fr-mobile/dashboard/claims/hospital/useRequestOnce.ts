import { useRef } from 'react'
import { useApiSdk, useCurrentUserId } from '@/api-sdk/core'
import { sendAndCheck } from '@/api-sdk/core/sendAndCheck'
import {
  useCreatePecRequestIntercomTicketMutation,
  useUserPecRequestsQuery,
  type NewPecRequest,
} from '@/api-sdk/fr/insurance/pecRequests'

/** Asks for the direct payment of a stay once, however often its answer is lost. */
export function useRequestOnce() {
  const sdk = useApiSdk()
  const userId = useCurrentUserId()
  const { mutateAsync: create } = useCreatePecRequestIntercomTicketMutation()
  /** The server doesn't tell whose stay it lists, so only a new entry for the same request counts. */
  const lastTry = useRef<{ request: string; formerIds?: readonly number[] }>(undefined)

  const readIds = async () => (await useUserPecRequestsQuery.fetch(sdk, userId)).map(({ id }) => id)
  const hasArrived = async () => {
    const former = lastTry.current?.formerIds
    return former !== undefined && (await readIds()).some((id) => !former.includes(id))
  }

  return async (stay: NewPecRequest) => {
    const request = JSON.stringify(stay)
    if (lastTry.current?.request === request && (await hasArrived())) return
    lastTry.current = { request, formerIds: await readIds().catch(() => undefined) }
    await sendAndCheck(() => create(stay), hasArrived)
  }
}
