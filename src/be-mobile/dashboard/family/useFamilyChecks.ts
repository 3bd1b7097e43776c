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
import { hasCoverToExtend } from '../../member/coverageStatus'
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

  const hasOpened = useRef(false)
  useEffect(() => {
    if (!isReady || isLinkingNeeded === undefined) return
    // An unlock must not pull the member out of the steps that lie above the overview.
    if (isLinkingNeeded && !hasOpened.current) navigation.navigate('DependentCoverageLinkingOverview')
    hasOpened.current = isLinkingNeeded
  }, [isReady, isLinkingNeeded, navigation])

  const isDone = isReady && isOnTop && isLinkingNeeded === false
  useForgetAssignments(isDone)
  useShowPremiumIncreaseNoticeIfNeeded(isDone)
}

/** Nothing while that isn't known. */
function useIsFlexbenLinkingNeeded() {
  const { data: status } = useFlexbenStatusQuery()
  return status === undefined ? undefined : status?.flexbenChoiceLinkingNeeded === true
}

/** Each state of the family list is checked once a day. The holder of the policy alone pays, and decides who stays. */
function useShowPremiumIncreaseNoticeIfNeeded(mayOpen: boolean) {
  const navigation = useBeNavigation()
  const userId = useCurrentUserId()
  const today = useToday()
  const { data: info } = useCurrentOrLastCoverageInfoQuery()
  const isCovered = hasCoverToExtend(info, today)
  const lastDay = info?.coverageEndDate
  const { data: dependents } = useDependentsQuery({})
  const toTellOf = useMemo(
    () => dependents && childrenToTellOf(dependents, today, lastDay),
    [dependents, today, lastDay],
  )
  const checked = useRef<typeof toTellOf>(undefined)

  useEffect(() => {
    if (!mayOpen || !isCovered || !toTellOf || checked.current === toTellOf) return
    checked.current = toTellOf
    if (!toTellOf.length || entryOf(dependents, userId)?.type !== 'primary') return
    Logger.info(
      `Found a child dependent over ${CHILD_AGE_LIMIT_YEARS} having their birthday. Showing the user the premium increase notice`,
    )
    navigation.navigate('PremiumIncreaseNotice', { dependentUserIds: toTellOf.map(({ user }) => user.id) })
  }, [mayOpen, isCovered, userId, dependents, toTellOf, navigation])
}
