import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { useToday } from '@/foundation/today'
import { useFrNavigation } from '../typed'
import type { AccountStateRoute } from './capabilityRoute'

/**
 * Leads to the screen that the account's state calls for, once a day: whoever comes back from it unfinished chooses what
 * to do next, and a phone may keep the app for weeks. It waits while another screen lies on top, which may still have
 * something to say.
 */
export function useDueRoute(due: AccountStateRoute | undefined) {
  const navigation = useFrNavigation()
  const isFocused = useIsFocused()
  const today = useToday()
  /** What lies above, whoever has opened it, until the member is back. */
  const opened = useRef<AccountStateRoute>(undefined)
  /** The screen and the day. */
  const [left, setLeft] = useState<string>()
  const wasLeft = due !== undefined && left === `${due} ${today}`

  useEffect(() => {
    if (!isFocused) {
      if (due && navigation.getState().routes.some(({ name }) => name === due)) opened.current = due
      return
    }
    const back = opened.current
    opened.current = undefined
    if (back) setLeft(`${back} ${today}`)
    if (due && !wasLeft && due !== back) navigation.navigate(due)
  }, [due, isFocused, wasLeft, today, navigation])

  return { wasLeft: isFocused && wasLeft, openAgain: () => setLeft(undefined) }
}
