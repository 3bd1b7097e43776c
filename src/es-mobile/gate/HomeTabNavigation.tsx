import { useContractInfoQuery } from '@/api-sdk/es/contract'
import { useOpenWaiting } from '@/shared/common-mobile/navigation/openLater'
import { Tabs } from '@/shared/common-mobile/navigation/Tabs'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { useHoldBack } from '@/shared/common-mobile/screens/useHoldBack'
import { useRatingPrompt } from '../member/appRating'
import { useEnrollmentTypes } from '../member/enrollments'
import { useHasPaymentsTab } from '../member/paymentsTab'
import { useHasClaims } from '../member/reimbursementAccess'
import { useHasAppointments } from '../member/useHasAppointments'
import { useT } from '../typed'
import { getNavigationTabs } from './navigationTabs'
import { isFirstLoad } from './useMemberLoad'

export function HomeTabNavigation() {
  // The contract's add-ons can bring a tab, which would push the others aside under the member's finger.
  const isHeldBack = useHoldBack(isFirstLoad(useContractInfoQuery()))
  return isHeldBack ? <LoadingScreen /> : <MemberTabs />
}

function MemberTabs() {
  const t = useT()
  const types = useEnrollmentTypes()
  const hasTirvela = types.includes('kivo_tirvela')
  const tabs = getNavigationTabs({
    hasDravo: types.includes('kivo_dravo'),
    hasTirvela,
    hasAppointments: useHasAppointments(!hasTirvela),
    hasReimbursement: useHasClaims(),
    hasPayment: useHasPaymentsTab(),
  })
  useOpenWaiting()
  useRatingPrompt()

  const looks = tabs.map(({ name, displayName, icon }) => [name, { label: t(displayName), icon }])
  return <Tabs tabs={Object.fromEntries(looks)} />
}
