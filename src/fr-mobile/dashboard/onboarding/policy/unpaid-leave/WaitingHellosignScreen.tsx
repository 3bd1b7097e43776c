import { WithJob } from '../WithJob'
import { WaitForCover } from './WaitForCover'

export default function EmployeeOnboardingWaitingHellosign() {
  return <WithJob>{({ employmentId }) => <WaitForCover employmentId={employmentId} />}</WithJob>
}
