import { useState } from 'react'
import { useCurrentUserId, type QueryResult } from '@/api-sdk/core'
import { useCurrentExemptionQuery } from '@/api-sdk/fr/company/currentExemption'
import { useExemptionQuery } from '@/api-sdk/fr/insurance/exemptions'
import { useUserPendingOnboardingsQuery } from '@/api-sdk/fr/insurance/userStates'
import type { ExemptionToConfirm } from '@/api-sdk/fr/records/company'

/**
 * The exemption that waits for the member, or else their current one. A signature can't be taken back, so no saved
 * answer decides, and the current one is asked for only once it is clear that no other waits.
 */
export function useExemptionToConfirm() {
  const userId = useCurrentUserId()
  const [openedAt] = useState(() => Date.now())
  const isNew = ({ dataUpdatedAt }: QueryResult<unknown>) => dataUpdatedAt >= openedAt

  const onboardings = useUserPendingOnboardingsQuery(userId, { staleTime: 0 })
  const isKnown = isNew(onboardings)
  const waitingId = isKnown ? onboardings.data?.pendingExemptionOnboarding?.exemptionId : undefined
  const waiting = useExemptionQuery(waitingId)
  const current = useCurrentExemptionQuery(userId, { staleTime: 0, enabled: isKnown && !waitingId })
  const found = waitingId ? waiting.data : isNew(current) ? current.data : undefined

  // Held from then on: once it is signed and proved, the server names it no more.
  const [exemption, setExemption] = useState<ExemptionToConfirm>()
  if (!exemption && found) setExemption(found)

  const asked = !isKnown ? onboardings : waitingId ? waiting : current
  return {
    exemption,
    hasFailed: asked.isError || found === null,
    error: asked.error,
    refetch: () => asked.refetch(),
  }
}
