import { useEffect } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useGenerateExemptionJustificationMutation } from '@/api-sdk/fr/insurance/exemptions'
import { useCapabilitiesQuery } from '@/api-sdk/fr/profile/capabilities'
import { useLatest } from '@/foundation/hooks'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useExemption } from './context'

/** Has the server write the proof of the exemption that was just signed, once. */
export function useGeneratedProof() {
  const { id } = useExemption()
  const { mutateAsync } = useGenerateExemptionJustificationMutation()
  const { refetch } = useCapabilitiesQuery(useCurrentUserId())
  const { guard, isDone, failure } = useSendGuard()

  const generate = () =>
    guard(async () => {
      await mutateAsync({ exemptionId: id })
      // The gate lets nobody pass whose exemption still waits.
      await refetch()
      return DONE
    })
  const start = useLatest(generate)
  useEffect(() => void start.current(), [start])

  return { isDone, hasFailed: Boolean(failure), retry: generate }
}
