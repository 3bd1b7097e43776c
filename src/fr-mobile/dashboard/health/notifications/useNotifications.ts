import { listedSoFar } from '@/api-sdk/core'
import { useForYouNotificationsQuery, type ForYouItem } from '@/api-sdk/fr/forYou'
import { useAllRouteNames } from '@/shared/common-mobile/navigation/useAllRouteNames'
import { useRefetchOnFocus } from '@/shared/common-mobile/screens/useRefetchOnFocus'
import { useT } from '../../../typed'
import { isBillingRecoveryItem, recoveryCtasOf, recoveryOf, useIsStillDue } from '../for-you/billingRecovery'
import { isValidForYouItemNotification, type NotificationEntry } from './entries'
import { useCareNotifications } from './useCareNotifications'

const isAlert = ({ notificationType }: ForYouItem) => notificationType === 'alert'

/** All that the member should see to: open requests first, then alerts, then the rest in the server's order. */
export function useNotifications({ showAll = false }: { showAll?: boolean }) {
  const t = useT()
  const routeNames = useAllRouteNames()
  const isStillDue = useIsStillDue()
  const care = useCareNotifications()
  const feed = useForYouNotificationsQuery(showAll)
  useRefetchOnFocus(feed)

  function withRecovery(item: ForYouItem) {
    if (!isBillingRecoveryItem(item)) return item
    const recovery = recoveryOf(item, t)
    if (!recovery) return { ...item, cta: recoveryCtasOf(item) }
    const { alert, cta } = recovery
    return { ...item, title: alert.title, content: alert.content, cta }
  }

  const items = listedSoFar(feed.data)
    .filter((item) => isValidForYouItemNotification(item, routeNames) && isStillDue(item))
    .map(withRecovery)
  const notifications: NotificationEntry[] = [
    ...care.notifications,
    ...items.filter(isAlert),
    ...items.filter((item) => !isAlert(item)),
  ]

  /** Tells whether everything was answered. */
  async function refetch() {
    const answers = await Promise.all([feed.refetch(), care.totals.refetch()])
    return answers.every(({ isError }) => !isError)
  }

  const { numTotalCareContacts, totals } = care
  return {
    notifications,
    numTotalCareContacts,
    forYouItemsCount: items.length,
    totalCount: numTotalCareContacts + items.length,
    // A second try for what has failed keeps the list.
    isInitialLoading: feed.isLoading || !(totals.data || totals.isFetched),
    feed,
    areRequestsMissing: !totals.data,
    refetch,
  }
}
