import { useState } from 'react'
import { useInterval } from '@/foundation/hooks'
import { isBusinessHour } from './businessHours'

/** Follows the clock to the minute. */
export function useIsTeamOnline() {
  const [isOnline, setIsOnline] = useState(() => isBusinessHour(new Date()))
  useInterval(() => setIsOnline(isBusinessHour(new Date())), 60_000)
  return isOnline
}
