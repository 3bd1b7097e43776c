import { useEffect } from 'react'
import { useGetCapabilitiesQuery, useGetUserQuery } from '@/api-sdk/ca/profile'
import { useCurrentUserId } from '@/api-sdk/core'
import { useOpenWaiting } from '@/shared/common-mobile/navigation/openLater'
import { Tabs } from '@/shared/common-mobile/navigation/Tabs'
import { CaErrorScreen } from '../CaErrorScreen'
import { useT, type CaScreen } from '../typed'

export default function DashboardNavigator({ navigation }: CaScreen<'Dashboard'>) {
  const t = useT()
  const userId = useCurrentUserId()
  const user = useGetUserQuery(userId)
  const capabilities = useGetCapabilitiesQuery(userId)

  const showsTabs = Boolean(user.data && capabilities.data) || user.isPending || capabilities.isLoading
  useOpenWaiting(showsTabs)

  // A saved answer doesn't count: the member may have finished on another phone, and there is no way back.
  const isFresh = capabilities.isSuccess && capabilities.isFetchedAfterMount
  const needsOnboarding = isFresh && capabilities.data?.employeeOnboarding
  useEffect(() => {
    if (needsOnboarding) navigation.navigate('EmployeeOnboarding')
  }, [needsOnboarding, navigation])

  if (!showsTabs) {
    return (
      <CaErrorScreen leftItem={null} onPress={() => Promise.all([user.refetch(), capabilities.refetch()])} />
    )
  }
  return (
    <Tabs
      tabs={{
        Home: { label: t('app:tabIconLabelHome'), icon: 'KivoLogo' },
        Profile: { label: t('app:tabProfile'), icon: 'ProfileSettings' },
      }}
    />
  )
}
