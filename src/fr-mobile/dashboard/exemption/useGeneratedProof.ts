import { useEffect } from 'react'
import { useGenerateExemptionJustificationMutation } from '@/api-sdk/fr/insurance/exemptions'
import { useLatest } from '@/foundation/hooks'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useExemption } from './context'

/** Has the server write the proof of the exemption that was just signed, once. */
export function useGeneratedProof() {
  const { id } = useExemption()
  const { mutateAsync } = useGenerateExemptionJustificationMutation()
  const { guard, isDone, failure } = useSendGuard()

  const generate = () =>
    guard(async () => {
      await mutateAsync({ exemptionId: id })
      return DONE
    })
  const start = useLatest(generate)
  useEffect(() => void start.current(), [start])

  return { isDone, hasFailed: Boolean(failure), retry: generate }
}
