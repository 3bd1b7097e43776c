import { useResumeState } from '../useResumeOnboardingStateQuery'
import { StillCoveredPage } from './StillCoveredPage'
import { useGoOnOnceOver } from './useGoOnOnceOver'

export default function EmployeeStillInsuredInPreviousCompany() {
  useGoOnOnceOver('EmployeeStillInsuredInPreviousCompany')
  const { activeEmployeeState: former } = useResumeState()
  return <StillCoveredPage kind="insured" former={former} endDate={former?.employeeTerminationDate} />
}
