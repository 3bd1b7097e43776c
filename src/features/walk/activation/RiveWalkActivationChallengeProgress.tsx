import { GoalsBar } from '../GoalsBar'
import { useT } from '../typed'

interface Props {
  goal: number
  steps: number
}

/** How far the walker has come towards the only goal. */
export function RiveWalkActivationChallengeProgress({ goal, steps }: Props) {
  const t = useT()
  return (
    <GoalsBar
      label={t('walkingChallenge:activation.challengeProgressScreen.goal', { steps: goal })}
      goals={[{ steps: goal, share: 1 }]}
      steps={steps}
      share={Math.min(steps / goal, 1)}
    />
  )
}
