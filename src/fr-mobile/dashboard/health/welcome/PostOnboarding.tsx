import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useCapabilitiesQuery } from '@/api-sdk/fr/profile/capabilities'
import { getNumberOfDaysBetweenDates } from '@/foundation/dates'
import { useIsBehindLock, useLatest } from '@/foundation/hooks'
import { useToday } from '@/foundation/today'
import { isAnythingWaiting } from '@/shared/common-mobile/navigation/openLater'
import { useNotificationPermission } from '@/shared/common-mobile/notifications/useNotificationPermission'
import { useTypedDispatch } from '../../../store/hooks'
import { postOnboardingActions, type PostOnboardingReason } from '../../../store/slices'
import { useFrNavigation } from '../../../typed'
import { useHasCompletedLifestyleScreening } from '../screening/survey/memberFacts'
import { useNavigateToLifestyleScreening } from '../screening/useStartScreening'

type Step = 'lifestyle-screening' | 'notification-permission' | 'welcome'

/**
 * Opens what follows a sign-up or a sign-in, one step each time that the member is at the tabs. A restart begins
 * anew, and the request is cleared once nothing is left.
 */
export const PostOnboarding = ({ reason }: { reason: PostOnboardingReason }) =>
  reason === 'login' ? <AfterSignIn /> : <AfterSignUp />

function AfterSignIn() {
  const navigation = useFrNavigation()
  const { canRequestNotificationPermission: canAsk } = useNotificationPermission()
  usePresent(canAsk === undefined ? undefined : canAsk ? ['notification-permission'] : [], {
    'notification-permission': () => navigation.navigate('PostOnboardingNotificationPermission'),
  })
  return null
}

function AfterSignUp() {
  const navigation = useFrNavigation()
  const today = useToday()
  const userId = useCurrentUserId()
  const hasCompletedScreening = useHasCompletedLifestyleScreening()
  const policy = useUserPolicyQuery(userId)
  // Whoever has signed up with an account that is covered already has the tabs before that sign-up is over.
  const capabilities = useCapabilitiesQuery(userId).data
  const isOver = capabilities && !capabilities.employeeOnboarding && !capabilities.exemptionOnboarding
  const startScreening = useNavigateToLifestyleScreening()

  const startDate = policy.data?.startDate
  // A cover that is still to come is new too.
  const isNewlyCovered = Boolean(startDate) && getNumberOfDaysBetweenDates(startDate!, today) < 1
  const steps: Step[] = []
  if (!hasCompletedScreening) steps.push('lifestyle-screening')
  if (isNewlyCovered) steps.push('welcome')
  usePresent(!isOver || hasCompletedScreening === undefined || policy.isLoading ? undefined : steps, {
    'lifestyle-screening': () => startScreening({ isPostOnboarding: true }),
    welcome: () => navigation.navigate('WelcomeModal'),
  })
  return null
}

/** Waits while `steps` isn't known, the lock shows or another page lies over the tabs, such as that of a link. */
function usePresent(steps: Step[] | undefined, open: Partial<Record<Step, () => void>>) {
  const dispatch = useTypedDispatch()
  const navigation = useFrNavigation()
  const isAtTabs = useIsFocused()
  const isLocked = useIsBehindLock()
  const presented = useRef(new Set<Step>())
  const isKnown = steps !== undefined

  const present = useLatest(() => {
    const next = steps?.find((step) => !presented.current.has(step))
    if (!next) return void dispatch(postOnboardingActions.updatePostOnboardingReason(undefined))
    presented.current.add(next)
    open[next]?.()
  })
  useEffect(() => {
    // A link that led to the tabs may have gone on from there a moment ago, or waits for the same lock.
    if (isKnown && isAtTabs && !isLocked && navigation.isFocused() && !isAnythingWaiting()) present.current()
  }, [isKnown, isAtTabs, isLocked, navigation, present])
}
