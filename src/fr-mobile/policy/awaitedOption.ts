import type { Id } from '@/api-sdk/core'
import { useHasSigned } from '../signing/signed'

/** What the mandate of a new option is signed for. */
export const optionPurpose = (policyId: Id) => `option-${policyId}`

/** Whether the member has signed for an option here that the server doesn't tell of yet. */
export function useIsOptionAwaited(policyId: Id | undefined, hasOption = false) {
  const hasSigned = useHasSigned(optionPurpose(policyId ?? ''), hasOption)
  return hasSigned && !hasOption
}
