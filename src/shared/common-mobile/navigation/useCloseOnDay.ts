import { useEffect, useEffectEvent, useState } from 'react'
import { hasStarted } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { useCloseScreen } from './useCloseScreen'

/** For a page that says what is yet to begin: left open, it closes on the day on which that begins. */
export function useCloseOnDay(day: string | null | undefined) {
  const today = useToday()
  const [openedOn] = useState(today)
  const close = useEffectEvent(useCloseScreen())
  const hasCome = Boolean(day && !hasStarted(day, openedOn) && hasStarted(day, today))
  useEffect(() => {
    if (hasCome) close()
  }, [hasCome])
}
