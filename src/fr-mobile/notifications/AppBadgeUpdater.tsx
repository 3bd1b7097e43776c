import { useEffect } from 'react'
import { useNotificationsQuery } from '@/api-sdk/fr/insurance/notifications'
import { useCurrentScreenName } from '@/shared/common-mobile/navigation/screenHistory'
import { isTpCardStatusNotificationActive } from './notificationRules'
import { useAppSelector, useTypedDispatch } from '../store/hooks'
import { appBadgeNotificationUpdateAction } from '../store/slices'
import type { FrRouteName } from '../typed'

const CARD_STATUS: FrRouteName = 'KivoCardStatus'

/** The card's notice counts as seen once its screen has opened. When it goes, the next one gets a badge again. */
export function AppBadgeUpdater() {
  const dispatch = useTypedDispatch()
  const wasViewed = useAppSelector((state) => state.appBadgeNotifications?.tpCardStatus?.viewed ?? false)
  const isOpen = useCurrentScreenName() === CARD_STATUS
  // The tabs load the notices.
  const { data: notices } = useNotificationsQuery({ enabled: false })
  const viewed = notices ? isTpCardStatusNotificationActive(notices) && (isOpen || wasViewed) : wasViewed

  useEffect(() => {
    if (viewed !== wasViewed) dispatch(appBadgeNotificationUpdateAction({ tpCardStatus: { viewed } }))
  }, [dispatch, viewed, wasViewed])
  return null
}
