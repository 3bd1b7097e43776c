import { ButtonNext, Screen } from '@/design-system'
import { useScreenMeasure } from '@/design-system/screen/ScreenContext'
import { useTaskStatus } from '../../state/useTaskStatus'
import { Shield } from '../../frame/Shield'
import { useTaskButtons, type TaskActions } from './useTaskButtons'

interface Props extends TaskActions {
  /** Where the card with all buttons ends, within what scrolls. */
  cardBottom: number
}

/** Repeats the first button at the foot of a long page, until the card with all of them is in sight. */
export function HealthProgramTaskActionFloatingBanner({ cardBottom, ...actions }: Props) {
  const { program, task } = actions
  const [first] = useTaskButtons(actions)
  const status = useTaskStatus(program).getTaskStatus(task)
  const isCardBelow = useScreenMeasure(
    ({ scrollOffset, scrollViewHeight }) =>
      scrollViewHeight > 0 && scrollOffset + scrollViewHeight < Math.floor(cardBottom),
  )
  // What is read on this very page has nothing to open: its button would end the day unread.
  if (!first?.isMain || first.leadsTo !== 'exercise' || !isCardBelow) return null
  const isThemed = Boolean(program.theme)
  return (
    <Screen.FixedActionArea backgroundColor={isThemed ? 'transparent' : 'white'} noShadow={isThemed}>
      <Shield key={status}>
        <ButtonNext size="lg" icon={first.hasPlayIcon ? 'Play' : undefined} onPress={first.onPress}>
          {first.label}
        </ButtonNext>
      </Shield>
    </Screen.FixedActionArea>
  )
}
