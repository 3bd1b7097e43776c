import { useIsFocused } from '@react-navigation/native'
import { useEffect, useMemo, useRef } from 'react'
import { useCurrentOrLastCoverageInfoQuery, useFlexbenStatusQuery } from '@/api-sdk/be/cover'
import { useDependentsQuery } from '@/api-sdk/be/family'
import { useToday } from '@/foundation/today'
import { useHasStartSettled } from '@/shared/common-mobile/app/useHasStartSettled'
import { CHILD_AGE_LIMIT_YEARS } from '@/shared/common-mobile/family/ages'
import { useIsBehindLock } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { useCurrentUserId } from '@/api-sdk/core'
import { coverageHasEnded } from '../../member/coverageStatus'
import { useBeNavigation } from '../../typed'
import { childrenToTellOf } from './child-of-25/premiumIncrease'
import { useForgetAssignments } from './flexben/slice'
import { entryOf } from './people'

/** Opens, over the tabs, what the family's cover needs from the member. */
export function useFamilyChecks() {
  const navigation = useBeNavigation()
  // By then the server has confirmed the answers that came from the disk.
  const hasSettled = useHasStartSettled()
  const isReady = !useIsBehindLock() && hasSettled
  const isOnTop = useIsFocused()
  const isLinkingNeeded = useIsFlexbenLinkingNeeded()

  const today = useToday()
  const openedOn = useRef<string>(undefined)
  useEffect(() => {
    if (!isReady || isLinkingNeeded === undefined) return
    if (!isLinkingNeeded) openedOn.current = undefined
    // Whoever has put it off is asked again the next day: an app may run for weeks. Neither that nor an unlock must pull
    // the member out of the steps that lie above the overview.
    else if (!openedOn.current || (isOnTop && openedOn.current !== today)) {
      openedOn.current = today
      navigation.navigate('DependentCoverageLinkingOverview')
    }
  }, [isReady, isLinkingNeeded, isOnTop, today, navigation])

  const mayOpen = isReady && isOnTop
  useForgetAssignments(mayOpen && isLinkingNeeded === false)
  useShowPremiumIncreaseNoticeIfNeeded(mayOpen)
}

/**
 * Nothing while that isn't known. A saved answer alone holds nobody: without a line the choice can't be confirmed, and
 * the member may need their cards.
 */
function useIsFlexbenLinkingNeeded() {
  const { data: status, isError } = useFlexbenStatusQuery()
  const isNeeded = status?.flexbenChoiceLinkingNeeded === true
  return status === undefined || (isNeeded && isError) ? undefined : isNeeded
}

/**
 * Each state of the family list is checked once a day. The holder of the policy alone pays, and decides who stays. After the
 * end of the cover nobody does.
 */
function useShowPremiumIncreaseNoticeIfNeeded(mayOpen: boolean) {
  const navigation = useBeNavigation()
  const userId = useCurrentUserId()
  const today = useToday()
  const { data: info } = useCurrentOrLastCoverageInfoQuery()
  const hasEnded = coverageHasEnded(info, today)
  const lastDay = info?.coverageEndDate
  const { data: dependents } = useDependentsQuery({})
  const toTellOf = useMemo(
    () => dependents && childrenToTellOf(dependents, today, lastDay),
    [dependents, today, lastDay],
  )
  const checked = useRef<typeof toTellOf>(undefined)

  useEffect(() => {
    // The page on the benefits may have opened just now: this one comes once that is closed.
    if (!mayOpen || !navigation.isFocused()) return
    if (hasEnded || !toTellOf || checked.current === toTellOf) return
    checked.current = toTellOf
    if (!toTellOf.length || entryOf(dependents, userId)?.type !== 'primary') return
    Logger.info(
      `Found a child dependent over ${CHILD_AGE_LIMIT_YEARS} having their birthday. Showing the user the premium increase notice`,
    )
    navigation.navigate('PremiumIncreaseNotice', { dependentUserIds: toTellOf.map(({ user }) => user.id) })
  }, [mayOpen, hasEnded, userId, dependents, toTellOf, navigation])
}
