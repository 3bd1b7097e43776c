/*
 * Starts the services of a signed-in member, then shows either the tabs or an error screen. The
 * user and the capabilities are fetched here, and the tabs are shown while both are still on their
 * way. The error screen replaces them as soon as one of the two has ended its first fetch without
 * data.
 */
import { useEffect } from 'react'
import { useCapabilitiesQuery, useCurrentUserQuery } from '@/api-sdk/be/profile'
import { performanceService } from '@/shared/common-mobile/monitoring/performanceService'
import { useProblemReports } from '@/shared/common-mobile/monitoring/useProblemReports'
import { useRequestNotificationPermissionOnMount } from '@/shared/common-mobile/notifications/useNotificationPermission'
import { useSyncPushNotificationToken } from '@/shared/common-mobile/notifications/useSyncPushNotificationToken'
import { BeErrorScreen } from '../screens/BeErrorScreen'
import { useBootIntercom } from '@/shared/common-mobile/support-chat/useBootIntercom'
import { DashboardTabNavigator } from './DashboardTabNavigator'
import { useUpdateUserLang } from '@/shared/common-mobile/language/useUpdateUserLang'

/** The gate: starts what a signed-in member needs. The tabs don't wait for it, and load their own data. */
export default function DashboardNavigator() {
  const user = useCurrentUserQuery()
  const capabilities = useCapabilitiesQuery()

  // The user is undefined until the query has data, so this hook and the next must cope with that.
  useUpdateUserLang(user.data)
  useBootIntercom(user.data)
  useRequestNotificationPermissionOnMount()
  useSyncPushNotificationToken()
  useProblemReports()
  useEffect(() => performanceService.trackFirstContentfulPaint('dashboard'), [])

  // A second try doesn't bring the first wait back.
  const hasFailed = [user, capabilities].some(({ data, isFetched }) => !data && isFetched)
  // Data that is already there keeps the tabs open even when a later fetch fails. This return has
  // to stay below the hooks.
  if (!hasFailed) return <DashboardTabNavigator />
  return (
    <BeErrorScreen
      leftItem={null}
      error={user.error ?? capabilities.error}
      onPress={() => Promise.all([user.refetch(), capabilities.refetch()])}
    />
  )
}
