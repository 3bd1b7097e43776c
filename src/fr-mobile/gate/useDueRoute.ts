import { useFocusEffect, useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { useFrNavigation } from '../typed'
import type { AccountStateRoute } from './capabilityRoute'

/**
 * Leads to the screen that the account's state calls for, once: whoever comes back from it unfinished chooses what to
 * do next. It waits while another screen lies on top, which may still have something to say.
 */
export function useDueRoute(due: AccountStateRoute | undefined) {
  const navigation = useFrNavigation()
  const isFocused = useIsFocused()
  const opened = useRef<AccountStateRoute>(undefined)
  const [left, setLeft] = useState<AccountStateRoute>()

  useEffect(() => {
    if (!due || !isFocused || due === left) return
    opened.current = due
    navigation.navigate(due)
  }, [due, isFocused, left, navigation])

  useFocusEffect(useCallback(() => () => setLeft(opened.current), []))

  return { wasLeft: isFocused && due !== undefined && due === left, openAgain: () => setLeft(undefined) }
}
