import { Alert, Text } from '@/design-system'
import { useEligibilityProblem } from './useEligibilityProblem'

/** Why the member can’t order, above the frames. */
export function EyewearEligibilityBanner() {
  const problem = useEligibilityProblem()
  if (!problem) return null
  return (
    <Alert
      variant="informative"
      icon={null}
      title={problem.title}
      description={<Text color="grey800">{problem.text}</Text>}
    />
  )
}
