import { useEffect, useState } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useCapabilitiesQuery } from '@/api-sdk/fr/profile/capabilities'
import { useFrNavigation } from '../typed'
import { capabilityRoute } from './capabilityRoute'

/**
 * For a page that the account's state calls for, and that doesn't itself end that state. Support may change it, or the
 * member finishes on our website: then the gate leads on, unless the page is busy with leading on itself.
 */
export function useLeaveOnceOver(due: string, isBusy?: { current: boolean }) {
  const navigation = useFrNavigation()
  const { data } = useCapabilitiesQuery(useCurrentUserId())
  const isDue = capabilityRoute(data, due === 'FinishExemptingOnWeb') === due
  const [wasDue, setWasDue] = useState(isDue)
  if (isDue && !wasDue) setWasDue(true)
  const isOver = wasDue && data !== undefined && !isDue
  useEffect(() => {
    if (isOver && !isBusy?.current) navigation.navigate('Dashboard')
  }, [isOver, isBusy, navigation])
}
