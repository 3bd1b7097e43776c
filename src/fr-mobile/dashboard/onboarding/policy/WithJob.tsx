import { useState, type ReactNode } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useUserPendingOnboardingsQuery, type PendingOnboardings } from '@/api-sdk/fr/insurance/userStates'
import { FinishingError } from './FinishingError'

export type Job = NonNullable<PendingOnboardings['pendingEmployeeOnboarding']>

/** For a step about the job whose contract the employee joins. Once they are insured, the server names it no more. */
export function WithJob({ children }: { children(job: Job): ReactNode }) {
  const { data } = useUserPendingOnboardingsQuery(useCurrentUserId())
  const [job] = useState(data?.pendingEmployeeOnboarding)
  return job ? children(job) : <FinishingError />
}
