import { useResumeState } from '../useResumeOnboardingStateQuery'
import { StillCoveredPage } from './StillCoveredPage'
import { useGoOnOnceOver } from './useGoOnOnceOver'

export default function EmployeeStillExemptedInPreviousCompany() {
  useGoOnOnceOver('EmployeeStillExemptedInPreviousCompany')
  const { activeExemptedState: former } = useResumeState()
  return <StillCoveredPage kind="exempted" former={former} endDate={former?.endDate} />
}
