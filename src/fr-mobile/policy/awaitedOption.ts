import type { Id } from '@/api-sdk/core'
import { useHasSigned } from '../signing/signed'

/** What the mandate of a new option is signed for. */
export const optionPurpose = (policyId: Id) => `option-${policyId}`

/** For `usePolling`: the server has six minutes to learn of the signature. */
export const OPTION_WAIT = { interval: 5000, tries: 73 }

/** Whether the member has signed for an option here that the server doesn't tell of yet. */
export function useIsOptionAwaited(policyId: Id | undefined, hasOption = false) {
  const hasSigned = useHasSigned(optionPurpose(policyId ?? ''), hasOption)
  return hasSigned && !hasOption
}
