import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState, useSyncExternalStore } from 'react'
import { useIsBehindLock } from '@/foundation/hooks'
import { useToday } from '@/foundation/today'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { useFrNavigation } from '../typed'
import type { AccountStateRoute } from './capabilityRoute'

const SECOND = 1000

/** All that an account without tabs can leave unfinished. Its other screens say how it stands, and stay. */
const FLOWS: AccountStateRoute[] = ['EmployeeOnboarding', 'EmployeeExemption']

const onMove = (listener: () => void) => rootNavigation.addListener('state', listener)

/** A link or a notification has led to a tab, which opens the rest once it is drawn. */
function leadsOn() {
  const route = rootNavigation.isReady() ? rootNavigation.getCurrentRoute() : undefined
  const params: { redirectTo?: string } = route?.params ?? {}
  return Boolean(params.redirectTo)
}

/**
 * Leads to the screen that the account's state calls for, once a day: whoever comes back from it unfinished chooses what
 * to do next, and a phone may keep the app for weeks. It waits while another screen lies on top, which may still have
 * something to say. Whoever has the tabs first sees what a link or a notification leads to.
 */
export function useDueRoute(due: AccountStateRoute | undefined, hasTabs: boolean) {
  const navigation = useFrNavigation()
  const isFocused = useIsFocused()
  const isLocked = useIsBehindLock()
  const isLedOn = useSyncExternalStore(onMove, leadsOn)
  const today = useToday()
  /** What lies above, whoever has opened it, until the member is back. */
  const opened = useRef<AccountStateRoute>(undefined)
  /** The screen and the day. */
  const [left, setLeft] = useState<string>()
  const wasLeft = due !== undefined && left === `${due} ${today}`

  useEffect(() => {
    if (!isFocused) {
      if (due && navigation.getState().routes.some(({ name }) => name === due)) opened.current = due
      return undefined
    }
    const back = opened.current
    opened.current = undefined
    const isPutOff = back !== undefined && (hasTabs || FLOWS.includes(back))
    if (isPutOff) setLeft(`${back} ${today}`)
    if (!due || wasLeft || (isPutOff && due === back)) return undefined
    if (!hasTabs) return navigation.navigate(due)
    if (isLocked || isLedOn) return undefined
    const timer = setTimeout(() => navigation.navigate(due), SECOND)
    return () => clearTimeout(timer)
  }, [due, hasTabs, isFocused, isLocked, isLedOn, wasLeft, today, navigation])

  return { wasLeft: isFocused && wasLeft, openAgain: () => setLeft(undefined) }
}
