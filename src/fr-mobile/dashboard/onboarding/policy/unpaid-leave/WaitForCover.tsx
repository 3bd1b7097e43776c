import type { Id } from '@/api-sdk/core'
import { WaitingHellosign } from '../../../leaving/unpaid-leave/WaitingHellosign'
import { useShowNextStep } from '../useShowNextStep'

/** The server insures the employee once it knows of the signed mandate. */
export function WaitForCover({ employmentId }: { employmentId: Id }) {
  const showNextStep = useShowNextStep()
  return (
    <WaitingHellosign
      employmentId={employmentId}
      onSuccess={() => showNextStep('EmployeeOnboardingFinished')}
    />
  )
}
