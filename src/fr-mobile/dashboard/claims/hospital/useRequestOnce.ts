import { useCurrentUserId } from '@/api-sdk/core'
import { useSendOnce } from '@/api-sdk/core/useSendOnce'
import {
  useCreatePecRequestIntercomTicketMutation,
  useUserPecRequestsQuery,
  type NewPecRequest,
} from '@/api-sdk/fr/insurance/pecRequests'

/** Asks for the direct payment of a stay once. The server doesn't tell whose stay it lists. */
export function useRequestOnce() {
  const userId = useCurrentUserId()
  const { mutateAsync: create } = useCreatePecRequestIntercomTicketMutation()
  const sendOnce = useSendOnce(async (sdk) =>
    (await useUserPecRequestsQuery.fetch(sdk, userId)).map(({ id }) => id),
  )
  return (stay: NewPecRequest) => sendOnce(stay, () => create(stay))
}
