import { useEffect, useRef } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { NPS_SEGMENT_TYPES } from '@/api-sdk/fr/enums/members'
import { useActiveNPSRequestQuery } from '@/api-sdk/fr/profile/satisfaction'
import { useIsBehindLock } from '@/foundation/hooks'
import { useHasStartSettled } from '@/shared/common-mobile/app/useHasStartSettled'
import { isAnythingWaiting } from '@/shared/common-mobile/navigation/openLater'
import { usePreferences } from '@/shared/common-mobile/store/preferences'
import { useFrNavigation } from '../../../typed'

/** Opens the survey that the insurer has asked this member to answer, once for as long as the calling screen lives. */
export function usePresentNPSSurveyModal(shouldPresent: boolean) {
  const navigation = useFrNavigation()
  const hasStartSettled = useHasStartSettled()
  // Staff who look at an account must not answer for its member.
  const isStaff = Boolean(usePreferences().superviewId)
  const { data: npsRequest } = useActiveNPSRequestQuery(useCurrentUserId(), {
    enabled: hasStartSettled && !isStaff,
  })
  const isPresented = useRef(false)
  const canPresent = !useIsBehindLock() && shouldPresent
  useEffect(() => {
    if (!canPresent || isPresented.current || npsRequest?.segment !== NPS_SEGMENT_TYPES.beneficiaries) return
    // A link may have led on a moment ago, or waits for the same lock.
    if (!navigation.isFocused() || isAnythingWaiting()) return
    isPresented.current = true
    navigation.navigate('NPSSurveyModal', { npsRequest })
  }, [canPresent, npsRequest, navigation])
}
