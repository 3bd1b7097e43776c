import { useState } from 'react'
import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { useCurrentExemptionQuery, useExemptionQuery } from '@/api-sdk/fr/insurance/exemptions'
import {
  useUserPendingOnboardingsQuery,
  useUserStatesWithDerivedDataQuery,
} from '@/api-sdk/fr/insurance/userStates'
import type { ExemptionToConfirm } from '@/api-sdk/fr/records/company'
import { useHasSigned } from '../../signing/signed'
import { afterSignature, signatureOf } from './steps'

/**
 * The exemption that waits for the member, or else their current one, and the step where they go on. A signature can't
 * be taken back, so no saved answer decides, and the current one is asked for only once it is clear that no other waits.
 */
export function useExemptionToConfirm() {
  const userId = useCurrentUserId()
  const [openedAt] = useState(Date.now)
  const isNew = ({ dataUpdatedAt }: { dataUpdatedAt: number }) => dataUpdatedAt >= openedAt

  const onboardings = useUserPendingOnboardingsQuery(userId, { staleTime: 0 })
  const isKnown = isNew(onboardings)
  const waitingId = isKnown ? onboardings.data?.pendingExemptionOnboarding?.exemptionId : undefined
  const waiting = useExemptionQuery(waitingId)
  const current = useCurrentExemptionQuery(userId, { staleTime: 0, enabled: isKnown && !waitingId })
  const found = waitingId ? waiting.data : isNew(current) ? current.data : undefined

  const states = useUserStatesWithDerivedDataQuery(userId, { staleTime: 0 })
  const { raw, derived } = states.data
  // The list leaves exemptions out until the server knows that they are signed.
  const isOnRecord = raw?.some(({ exemptionId }) => isSameId(exemptionId, found?.id))
  const hasSigned = useHasSigned(signatureOf(found?.id), isOnRecord)

  // Held from then on: once it is signed and proved, the server names it no more.
  const [held, setHeld] = useState<{ exemption: ExemptionToConfirm; firstStep: string }>()
  if (!held && found && raw && isNew(states)) {
    // Nobody signs twice: whoever left after the signature goes on behind it.
    const firstStep = hasSigned ? afterSignature(found, derived.activeStates) : 'EmployeeExemptionSign'
    setHeld({ exemption: found, firstStep })
  }

  const asked = !isKnown ? onboardings : waitingId ? waiting : current
  return {
    held,
    hasFailed: asked.isError || found === null || states.isError,
    error: asked.error ?? states.error,
    refetch: () => Promise.all([asked.refetch(), states.refetch()]),
  }
}
