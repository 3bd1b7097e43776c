import { useContractInfoQuery } from '@/api-sdk/es/contract'
import { useUserDependentsQuery } from '@/api-sdk/es/family'
import { useOpenWaiting } from '@/shared/common-mobile/navigation/openLater'
import { Tabs } from '@/shared/common-mobile/navigation/Tabs'
import { useRequestNotificationPermissionOnMount } from '@/shared/common-mobile/notifications/useNotificationPermission'
import { useSyncPushNotificationToken } from '@/shared/common-mobile/notifications/useSyncPushNotificationToken'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { useRatingPrompt } from '../member/appRating'
import { useEnrollmentTypes, useGetUserBenefits } from '../member/enrollments'
import { useHasClaims } from '../member/reimbursementAccess'
import { useHasAppointments } from '../member/useHasAppointments'
import { useT } from '../typed'
import { getNavigationTabs } from './navigationTabs'
import { OnboardingIncomplete } from './OnboardingIncomplete'
import { isFirstLoad } from './useMemberLoad'

export function HomeTabNavigation({ hasOnboarded, userId }: { hasOnboarded: boolean; userId: number }) {
  const contract = useContractInfoQuery()
  useRequestNotificationPermissionOnMount()
  useSyncPushNotificationToken()

  if (!hasOnboarded) return <OnboardingIncomplete userId={userId} />
  // The contract's add-ons can bring a tab, which would push the others aside under the member's finger.
  // Without an answer the others stand all the same: once the cover has ended there may be no contract.
  if (isFirstLoad(contract)) return <LoadingScreen />
  return <MemberTabs />
}

function MemberTabs() {
  const t = useT()
  const types = useEnrollmentTypes()
  const hasTirvela = types.includes('kivo_tirvela')
  // It holds the number of the insurance card, which a clinic asks for where there may be no line.
  useUserDependentsQuery({ enabled: hasTirvela })
  const tabs = getNavigationTabs({
    hasDravo: types.includes('kivo_dravo'),
    hasTirvela,
    hasAppointments: useHasAppointments(!hasTirvela),
    hasReimbursement: useHasClaims(),
    hasPayment: useGetUserBenefits().hasPayment,
  })
  useOpenWaiting()
  useRatingPrompt()

  const looks = tabs.map(({ name, displayName, icon }) => [name, { label: t(displayName), icon }])
  return <Tabs tabs={Object.fromEntries(looks)} />
}
