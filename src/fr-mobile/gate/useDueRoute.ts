import { useFocusEffect, useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { useLatest } from '@/foundation/hooks'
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
  const latestDay = useLatest(today)
  const opened = useRef<AccountStateRoute>(undefined)
  /** The screen and the day. */
  const [left, setLeft] = useState<string>()
  const wasLeft = due !== undefined && left === `${due} ${today}`

  useEffect(() => {
    if (!due || !isFocused || wasLeft) return
    opened.current = due
    navigation.navigate(due)
  }, [due, isFocused, wasLeft, navigation])

  useFocusEffect(
    useCallback(() => () => setLeft(opened.current && `${opened.current} ${latestDay.current}`), [latestDay]),
  )

  return { wasLeft: isFocused && wasLeft, openAgain: () => setLeft(undefined) }
}
