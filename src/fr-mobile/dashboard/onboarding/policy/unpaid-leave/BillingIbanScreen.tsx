import { useIsFocused } from '@react-navigation/native'
import type { Id } from '@/api-sdk/core'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useFrNavigation } from '../../../../typed'
import { BillingIban } from '../../../leaving/unpaid-leave/BillingIban'
import { useLeaveSignature } from '../../../leaving/unpaid-leave/usePrepareMandate'
import { OnboardingScreenHelpButton } from '../../OnboardingScreenHelpButton'
import { WithJob } from '../WithJob'
import { WaitForCover } from './WaitForCover'

export default function EmployeeOnboardingBillingIban() {
  return <WithJob>{({ employmentId }) => <Account employmentId={employmentId} />}</WithJob>
}

function Account({ employmentId }: { employmentId: Id }) {
  const navigation = useFrNavigation()
  const isFocused = useIsFocused()
  const { hasSigned, query } = useLeaveSignature(employmentId)

  if (!query.data) return <PendingPage queries={[query]} />
  // Whoever comes back after the signature needn't sign again. Below the waiting step, one wait is enough.
  if (isFocused && hasSigned) return <WaitForCover employmentId={employmentId} />
  return (
    <BillingIban
      employmentId={employmentId}
      rightItem={<OnboardingScreenHelpButton contactCare />}
      onSubmit={() => {
        if (navigation.isFocused()) navigation.navigate('EmployeeOnboardingSignSepa')
      }}
    />
  )
}
