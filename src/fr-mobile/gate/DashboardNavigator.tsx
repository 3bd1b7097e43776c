import { useIsFocused } from '@react-navigation/native'
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import { useCapabilitiesQuery } from '@/api-sdk/fr/profile/capabilities'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useProblemReports } from '@/shared/common-mobile/monitoring/useProblemReports'
import { useOverrideI18nFromFeatures } from '@/shared/common-mobile/language/useOverrideI18nFromFeatures'
import { useRequestNotificationPermissionOnMount } from '@/shared/common-mobile/notifications/useNotificationPermission'
import { useSyncPushNotificationToken } from '@/shared/common-mobile/notifications/useSyncPushNotificationToken'
import { useOpenWaiting } from '@/shared/common-mobile/navigation/openLater'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { usePromptForLogout } from '@/shared/common-mobile/session/usePromptForLogout'
import type { FrRouteName } from '../typed'
import { capabilityRoute } from './capabilityRoute'
import { DashboardTabNavigator } from './DashboardTabNavigator'
import { LoadingDashboard } from './LoadingDashboard'
import { useDueRoute } from './useDueRoute'
import { useMinimalBootstrap } from './useMinimalBootstrap'

/** Somebody else may be using the account, whatever its state, or a new employer may offer the next cover. */
const WITHOUT_TABS: FrRouteName[] = ['MFAPendingOperation', 'EmployeeInviteLoggedIn']

/** The gate: starts what a signed-in member needs, then shows the tabs or what the account's state calls for. */
export default function DashboardNavigator() {
  const cache = useQueryClient()
  const logout = usePromptForLogout({ onlyIfUnsent: true })
  const user = useCurrentUserQuery()
  // Without them, somebody new would stand at the tabs, where nothing leads on.
  const capabilities = useCapabilitiesQuery(useCurrentUserId(), {
    refetchInterval: ({ state }) => !state.data && 5000,
  })
  // A second sign-in puts up a new gate, which doesn't ask again for an answer of a moment ago.
  const [wasJustAnswered] = useState(!capabilities.isStale)
  const flags = useFeatureFlagsQuery()
  const { isEnabled } = useFeatureFlags()
  const bootstrap = useMinimalBootstrap()

  useOverrideI18nFromFeatures({ features: flags.data, scope: 'fr-mobile' })
  useRequestNotificationPermissionOnMount({
    onlyProvisional: true,
    enabled: isEnabled('provisional_notification_permission'),
  })
  useSyncPushNotificationToken()
  useProblemReports()

  const route = capabilityRoute(capabilities.data, isEnabled('kill_mobile_app_exemption_onboarding'))
  // Never on a saved answer: the member may have finished on another phone, and there is no way back.
  const isRecent = capabilities.isFetchedAfterMount || wasJustAnswered
  const isCertain = bootstrap.isDone && capabilities.isSuccess && isRecent && !flags.isPending
  const due = isCertain ? route : undefined
  const hasTabs = capabilities.data?.dashboard === true
  const { wasLeft, openAgain } = useDueRoute(due, hasTabs)
  const hasUser = Boolean(user.data?.id)
  // Whoever is covered already has their card at once, also without a connection. What is due opens above the tabs.
  const showsTabs = hasUser && Boolean(flags.data) && (!route || hasTabs)

  // A newcomer's tabs stand before the last steps of the onboarding are done. The links that they have followed wait.
  const isFocused = useIsFocused()
  const [wasWithoutTabs, setWasWithoutTabs] = useState(false)
  const isWithoutTabs = (due !== undefined && !hasTabs) || (wasWithoutTabs && !isFocused)
  if (isWithoutTabs !== wasWithoutTabs) setWasWithoutTabs(isWithoutTabs)
  useOpenWaiting(showsTabs || isWithoutTabs, isWithoutTabs ? WITHOUT_TABS : undefined)

  async function refresh() {
    // A first load that hangs on a dead line would be joined, not sent again.
    await cache.cancelQueries()
    await cache.invalidateQueries()
    openAgain()
    bootstrap.runAgain()
  }

  if (showsTabs) return <DashboardTabNavigator />
  if (due && !wasLeft && !hasTabs) return <LoadingScreen />

  const hasFailed = (!hasUser && user.isFetched) || (!flags.data && flags.isFetched)
  return (
    <LoadingDashboard
      isUnfinished={wasLeft}
      hasFailed={hasFailed}
      error={user.error ?? flags.error}
      onRefreshPressed={refresh}
      onLogoutPressed={logout}
    />
  )
}
