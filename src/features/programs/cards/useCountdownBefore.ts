import { secondsInHour, secondsInMinute } from 'date-fns/constants'
import { useState } from 'react'
import { useInterval } from '@/foundation/hooks'

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0')

/** "04:00:00", and nothing once the moment has come. */
export function writeRemainingTime(milliseconds: number) {
  // Rounded up, so that it never reads 00:00:00 while there is still time.
  const seconds = Math.ceil(milliseconds / 1000)
  if (seconds <= 0) return undefined
  return [seconds / secondsInHour, (seconds % secondsInHour) / secondsInMinute, seconds % secondsInMinute]
    .map(twoDigits)
    .join(':')
}

export function useCountdownBefore(target: Date) {
  const [now, setNow] = useState(Date.now)
  useInterval(() => setNow(Date.now()), 500)
  return writeRemainingTime(target.getTime() - now)
}
