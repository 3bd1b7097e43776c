import { ButtonNext, Screen } from '@/design-system'
import { useScreenMeasure } from '@/design-system/screen/ScreenContext'
import { useTaskStatus } from '../../state/useTaskStatus'
import { Shield } from '../../frame/Shield'
import { useTaskButtons, type TaskActions } from './useTaskButtons'

interface Props extends TaskActions {
  /** Where the card with all buttons ends, within what scrolls. */
  cardBottom: number
}

/** What each quiet button takes of the card, below the first one. */
const QUIET_BUTTON = 52

/** Repeats the first button at the foot of a long page, until that one is in sight. */
export function HealthProgramTaskActionFloatingBanner({ cardBottom, ...actions }: Props) {
  const { program, task } = actions
  const [first, ...others] = useTaskButtons(actions)
  const firstBottom = Math.floor(cardBottom) - others.length * QUIET_BUTTON
  const status = useTaskStatus(program).getTaskStatus(task)
  const isBelow = useScreenMeasure(
    ({ scrollOffset, scrollViewHeight }) =>
      scrollViewHeight > 0 && scrollOffset + scrollViewHeight < firstBottom,
  )
  // The button that ends a day that is read on this very page would end it unread.
  if (!first?.isMain || first.leadsTo === 'done' || !isBelow) return null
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
