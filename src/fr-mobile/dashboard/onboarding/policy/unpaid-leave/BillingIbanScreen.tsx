import { useIsFocused } from '@react-navigation/native'
import { useEligibleHealthContractQuery } from '@/api-sdk/fr/insurance/contracts'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useFrNavigation } from '../../../../typed'
import { BillingIban } from '../../../leaving/unpaid-leave/BillingIban'
import { useLeaveSignature } from '../../../leaving/unpaid-leave/usePrepareMandate'
import { OnboardingScreenHelpButton } from '../../OnboardingScreenHelpButton'
import { useResumeState } from '../../useResumeOnboardingStateQuery'
import { WithJob, type Job } from '../WithJob'
import { WaitForCover } from './WaitForCover'

export default function EmployeeOnboardingBillingIban() {
  return <WithJob>{(job) => <Account {...job} />}</WithJob>
}

function Account({ employmentId, contractId }: Job) {
  const navigation = useFrNavigation()
  const isFocused = useIsFocused()
  const { currentInvitedState } = useResumeState()
  const { hasSigned, query } = useLeaveSignature(employmentId)
  const contract = useEligibleHealthContractQuery(contractId)

  if (!query.data || !contract.data) return <PendingPage queries={[query, contract]} />
  // Whoever comes back after the signature needn't sign again. Below the waiting step, one wait is enough.
  if (isFocused && hasSigned) return <WaitForCover employmentId={employmentId} />
  // Of a contract with two prices, only the insurer knows which will be the employee's.
  const { hasAlsaceMoselle, priceRules } = contract.data
  return (
    <BillingIban
      employmentId={employmentId}
      price={hasAlsaceMoselle ? undefined : priceRules?.primaryPrice}
      startDate={currentInvitedState?.startDate}
      rightItem={<OnboardingScreenHelpButton contactCare />}
      onSubmit={() => navigation.navigate('EmployeeOnboardingSignSepa')}
    />
  )
}
