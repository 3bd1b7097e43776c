import { Text } from '@/design-system'
import { useEligibilityProblem } from './useEligibilityProblem'

/** Why the member can’t order, in a line below the button. */
export function EyewearEligibilityInfo() {
  const problem = useEligibilityProblem()
  if (!problem) return null
  return (
    <Text size="size14" color="grey700" textAlign="center">
      {problem.text}
    </Text>
  )
}
