import { useEffect } from 'react'
import { useFeaturesQuery } from '@/api-sdk/common/features'
import { useGetUserEnrollments } from '@/api-sdk/es/enrollments'
import { useCapabilitiesQuery, useCurrentUserQuery } from '@/api-sdk/es/profile'
import { performanceService } from '@/shared/common-mobile/monitoring/performanceService'
import { useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'

const SLOW_MS = 5000

/** A retry doesn't bring the loader back. */
export const isFirstLoad = ({ data, isFetched }: { data: unknown; isFetched: boolean }) => !data && !isFetched

/** All that decides which screens a member has. A failed refresh leaves what was loaded in force. */
export function useMemberLoad() {
  const user = useCurrentUserQuery()
  const features = useFeaturesQuery()
  const capabilities = useCapabilitiesQuery()
  const enrollments = useGetUserEnrollments()

  const all = [user, features, capabilities, enrollments]
  const missing = all.filter(({ data }) => !data)
  const isLoading = all.some(isFirstLoad)
  const hasFailed = !isLoading && missing.length > 0

  const facts = useLatest({
    loading: {
      isCapabilitiesLoading: isFirstLoad(capabilities),
      isRefreshUserLoading: isFirstLoad(user),
      isLoadingUserEnrollments: isFirstLoad(enrollments),
    },
    errors: {
      userError: user.error,
      featureError: features.error,
      capabilitiesError: capabilities.error,
      userEnrollmentsError: enrollments.error,
    },
  })

  useEffect(() => {
    if (!isLoading) return void performanceService.trackFirstContentfulPaint('dashboard')
    const warn = () => Logger.warn('The Dashboard is still loading after 5 seconds', facts.current.loading)
    const timer = setTimeout(warn, SLOW_MS)
    return () => clearTimeout(timer)
  }, [isLoading, facts])

  useEffect(() => {
    if (hasFailed) Logger.error('Error when loading the Dashboard view', facts.current.errors)
  }, [hasFailed, facts])

  return {
    capabilities: capabilities.data,
    isLoading,
    hasFailed,
    error: missing[0]?.error,
    retry: () => Promise.all(missing.map(({ refetch }) => refetch())),
  }
}
