import { GoalsBar } from '../GoalsBar'
import { numberWithSpaces } from '../numbers'
import { useT } from '../typed'
import { getBarShare, GOAL_SHARES } from './barShare'
import type { BriskWalk } from './briskWalks'

interface Props {
  brisk: BriskWalk
  briskSteps: number
}

/** How far the walker has come towards the three goals. */
export function RiveBriskWalkProgress({ brisk, briskSteps }: Props) {
  const t = useT()
  const [goal1 = '', goal2 = '', goal3 = ''] = brisk.milestones.map(({ steps }) => numberWithSpaces(steps))
  return (
    <GoalsBar
      label={t('walkingChallenge:brisk.mainScreen.goals', { goal1, goal2, goal3 })}
      goals={brisk.milestones.map(({ steps }, index) => ({ steps, share: GOAL_SHARES[index] ?? 1 }))}
      steps={briskSteps}
      share={getBarShare(brisk, briskSteps)}
    />
  )
}
