import { useEffect, useState } from 'react'
import { device } from '@/platform/device'
import type { StepAuthorization } from '@/platform/stepCounter'
import { useAppState } from '@/foundation/hooks'
import { getStartOfYesterday } from '../calendar'
import { fetchStepsFromStatistics } from './readers'
import { useHealthAuthorization } from './useHealthAuthorization'

export type StepsAccess = 'unknown' | 'available' | 'not_available'

const ACCESS = { granted: 'available', denied: 'not_available', unknown: 'unknown' } as const

/** Some phones don't tell whether the app may read steps: none in two days then means no. */
export async function findAccess(authorizationStatus: StepAuthorization): Promise<StepsAccess> {
  if (authorizationStatus !== 'granted_or_denied') return ACCESS[authorizationStatus]
  if (device.isEmulator) return 'available'
  return (await fetchStepsFromStatistics({ from: getStartOfYesterday() })) ? 'available' : 'not_available'
}

export function useStepsCountDataAccessStatus() {
  const { authorizationStatus } = useHealthAuthorization()
  const isActive = useAppState() === 'active'
  const [access, setAccess] = useState<StepsAccess>('unknown')
  useEffect(() => {
    let isStopped = false
    if (isActive) void findAccess(authorizationStatus).then((found) => !isStopped && setAccess(found))
    return () => void (isStopped = true)
  }, [authorizationStatus, isActive])
  return access
}
