import type { PendingOnboardings } from '@/api-sdk/fr/insurance/userStates'
import { unconfirmed, useUnconfirmed } from '@/foundation/unconfirmed'

type Job = Pick<NonNullable<PendingOnboardings['pendingEmployeeOnboarding']>, 'employmentId'>

const AGREED = 'agreedTerms'
/** Longer than an invitation waits. */
const DAYS = 90

/**
 * The server keeps when a member last agreed to terms, but not to which. Whoever was insured before may have agreed to
 * those of a former cover only, so this phone notes for which job it was.
 */
export const noteAgreedTerms = ({ employmentId }: Job) => unconfirmed.note(AGREED, employmentId, '', DAYS)

export const useHasAgreed = (job: Job | null | undefined) =>
  useUnconfirmed(AGREED, job?.employmentId ?? '') !== undefined
