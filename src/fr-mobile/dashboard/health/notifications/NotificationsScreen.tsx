import { useEffect } from 'react'
import { Screen } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type FrScreen } from '../../../typed'
import { NotificationsList } from './NotificationsList'
import { SaveViewedItemsWhenLeaving } from './SaveViewedItemsWhenLeaving'
import { useNotifications } from './useNotifications'

export default function NotificationsScreen({ route }: FrScreen<'Notifications'>) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { notifications, isInitialLoading, feed, areRequestsMissing, refetch, ...counts } = useNotifications({
    showAll: route.params?.showAll,
  })
  const { numTotalCareContacts, forYouItemsCount, totalCount } = counts
  const isLoaded = !isInitialLoading && feed.data !== undefined

  useEffect(() => {
    if (!isLoaded) return
    const item = {
      care_conversations_count: numTotalCareContacts,
      items_count: forYouItemsCount,
      total_count: totalCount,
    }
    trackEvent({ name: 'screen_viewed', properties: { content: 'notifications', item } })
  }, [isLoaded, numTotalCareContacts, forYouItemsCount, totalCount, trackEvent])

  const title = t('app:notifications.title')
  const isShort = areRequestsMissing || feed.isIncomplete
  const notice = isShort && (
    <IncompleteNotice
      message={areRequestsMissing ? t('app:careContactsSummary.failed') : undefined}
      onRetry={refetch}
    />
  )
  return (
    <SaveViewedItemsWhenLeaving>
      {isLoaded ? (
        <Screen.Container>
          <Screen.Nav title={title} alwaysShowTitle leftItem={<Screen.BackButton />} />
          <NotificationsList notifications={notifications} notice={notice} onRefresh={refetch} />
        </Screen.Container>
      ) : (
        <PendingPage queries={[feed]} title={title} />
      )}
    </SaveViewedItemsWhenLeaving>
  )
}
