import { useIsCovered } from '../../../policy/useIsCovered'
import { useMyCoverage } from '../../../policy/useMyCoverage'

/** The cover that tells how well a visit would be reimbursed. One that is over pays for no other. */
export function useGradedCover() {
  const { healthCoverage } = useMyCoverage()
  return useIsCovered() === false ? undefined : healthCoverage
}
