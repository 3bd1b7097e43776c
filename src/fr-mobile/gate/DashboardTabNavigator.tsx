import { useEffect } from 'react'
import { useNotificationsQuery } from '@/api-sdk/fr/insurance/notifications'
import { performanceService } from '@/shared/common-mobile/monitoring/performanceService'
import { Tabs } from '@/shared/common-mobile/navigation/Tabs'
import { useStoredBoolean } from '@/foundation/stored'
import { useT } from '../typed'
import { SHOULD_DISPLAY_INSURANCE_TAB_BADGE } from '../dashboard/insurance-tab/badge'
import { HAS_APPOINTMENT_NEWS } from '../dashboard/health/tab/badge'
import { useGetForYouMedicalConversations } from '../dashboard/health/tab/forYouConversations'
import { UnseenWork } from '@/shared/common-mobile/app/UnseenWork'
import { useHasStartSettled } from '@/shared/common-mobile/app/useHasStartSettled'
import { isTpCardStatusBadgeActive } from '../notifications/notificationRules'
import { useAppSelector } from '../store/hooks'
import { HealthProgramsInStep } from './HealthProgramsInStep'
import { PostOnboardingLater } from './PostOnboardingLater'

/** The first tab hides the splash once its own screen has loaded. */
export function DashboardTabNavigator() {
  const t = useT()
  const [hasNews] = useStoredBoolean(SHOULD_DISPLAY_INSURANCE_TAB_BADGE)
  const hasStartSettled = useHasStartSettled()
  const { hasUnseenMedicalConversations } = useGetForYouMedicalConversations({ enabled: hasStartSettled })
  const [hasAppointmentNews] = useStoredBoolean(HAS_APPOINTMENT_NEWS)
  const { data: notices } = useNotificationsQuery({ enabled: hasStartSettled })
  const hasCardNews = useAppSelector(({ appBadgeNotifications }) =>
    isTpCardStatusBadgeActive(appBadgeNotifications, notices),
  )
  useEffect(() => performanceService.trackFirstContentfulPaint('dashboard'), [])

  return (
    <>
      <Tabs
        first="InsuranceTab"
        tabs={{
          HealthTab: {
            label: t('app:tabs.health'),
            icon: 'Heart',
            badge: hasUnseenMedicalConversations
              ? t('app:tabs.healthBadge')
              : hasAppointmentNews
                ? t('app:tabs.appointmentBadge')
                : undefined,
          },
          InsuranceTab: {
            label: t('app:tabs.insurance'),
            icon: 'UmbrellaHeart',
            badge: hasNews ? t('app:tabs.insuranceBadge') : undefined,
          },
          ShopTab: { label: t('app:tabs.shop'), icon: 'StoreBasket' },
          UserProfileTab: {
            label: t('app:tabs.profile'),
            icon: 'ProfileSettings',
            badge: hasCardNews ? t('app:tabs.profileBadge') : undefined,
          },
        }}
      />
      <HealthProgramsInStep />
      <UnseenWork />
      <PostOnboardingLater />
    </>
  )
}
