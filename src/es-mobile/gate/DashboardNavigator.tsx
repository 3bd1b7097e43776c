import { useEffect, useReducer } from 'react'
import { useUserDependentsQuery } from '@/api-sdk/es/family'
import { useCurrentUserQuery, type EsCapabilities, type EsUser } from '@/api-sdk/es/profile'
import { ListItem } from '@/design-system'
import { useUpdateUserLang } from '@/shared/common-mobile/language/useUpdateUserLang'
import { useProblemReports } from '@/shared/common-mobile/monitoring/useProblemReports'
import { useRequestNotificationPermissionOnMount } from '@/shared/common-mobile/notifications/useNotificationPermission'
import { useSyncPushNotificationToken } from '@/shared/common-mobile/notifications/useSyncPushNotificationToken'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { useBootIntercom } from '@/shared/common-mobile/support-chat/useBootIntercom'
import { setFilters } from '../dashboard/doctors/filters/useDoctorSearchFilters'
import { useIsInNetwork } from '../member/enrollments'
import { hasTabs } from '../member/paymentsTab'
import { EsErrorScreen } from '../screens/EsErrorScreen'
import { ContactForm } from '../support/ContactForm'
import { useOpen, useT } from '../typed'
import { CompanyDashboard } from './CompanyDashboard'
import { HomeTabNavigation } from './HomeTabNavigation'
import { LeftFromCover } from './LeftFromCover'
import { LogoutLink } from './LogoutLink'
import { OnboardingIncomplete } from './OnboardingIncomplete'
import { useMemberLoad } from './useMemberLoad'

/** The gate: loads the member and decides what they see. */
export default function DashboardNavigator() {
  const { data: user } = useCurrentUserQuery()
  const { capabilities, hasFailed, error, retry, isLoading } = useMemberLoad()

  useUpdateUserLang(user)
  useBootIntercom(user)
  useProblemReports()
  // Members first see the doctors whom they can book in the app.
  useEffect(() => setFilters({ onlineBooking: true }), [])

  if (isLoading) return <LoadingScreen />
  if (hasFailed || !user || !capabilities)
    return <EsErrorScreen leftItem={null} error={error} onPress={retry} />
  return <Account user={user} capabilities={capabilities} />
}

function Account({ user, capabilities }: { user: EsUser; capabilities: EsCapabilities }) {
  // Also without tabs: a payment card, a visit or a claim may be left, and each has its news.
  useRequestNotificationPermissionOnMount()
  useSyncPushNotificationToken()
  // It holds the number of the insurance card, which a clinic asks for where there may be no line.
  useUserDependentsQuery({ enabled: useIsInNetwork() === true })

  if (hasTabs(capabilities)) return <HomeTabNavigation />
  if (capabilities.employee) return <OnboardingIncomplete userId={user.id} />
  if (capabilities.companyAdmin) return <CompanyDashboard firstName={user.firstName} />
  return <AccountWithoutCover />
}

/** All that is left to do is to write to us. The form starts anew once a message has gone. */
function AccountWithoutCover() {
  const [sent, countSent] = useReducer((count: number) => count + 1, 0)
  return <ContactForm key={sent} leftItem={<LogoutLink />} Notice={NoticeWithoutCover} onClose={countSent} />
}

function NoticeWithoutCover() {
  const t = useT()
  const open = useOpen()
  const { data: user } = useCurrentUserQuery()
  return (
    <>
      <LeftFromCover />
      {/* Many signed up with their company's address, and no longer get what is sent there. */}
      {user?.email ? (
        <ListItem
          title={t('app:accountWithoutCover.otherEmail')}
          decorProps={{ type: 'icon', visual: 'Email', size: 'size32' }}
          onPress={open('UpdateEmail', { userId: user.id })}
        />
      ) : null}
    </>
  )
}
