/*
 * Draws the card that holds the day's mission above its buttons, in colours that suit a dark or a
 * light theme. The mission comes from the day's completion texts, while the status and
 * useTaskButtons decide what is left of the card. The parent's onLayout goes to the outer box, so
 * the height it measures includes both parts.
 */
import { Box, TextNext, type BoxProps } from '@/design-system'
import { PersonalizedText } from '../../cards/PersonalizedText'
import { DONE_TASK_STATUSES } from '../../state/HealthProgramState'
import { useTaskStatus } from '../../state/useTaskStatus'
import { useT } from '../../typed'
import { HealthProgramTaskActionButtons } from './HealthProgramTaskActionButtons'
import { useTaskButtons, type TaskActions } from './useTaskButtons'

/** What there is to do today, and the buttons for it. */
export function HealthProgramTaskActionCard({
  onLayout,
  ...actions
}: TaskActions & Pick<BoxProps, 'onLayout'>) {
  const { program, task } = actions
  const t = useT()
  const isOver = DONE_TASK_STATUSES.includes(useTaskStatus(program).getTaskStatus(task))
  // Needed here just to know whether the card would be empty; the buttons component works out the
  // list again from the same actions.
  const hasButtons = useTaskButtons(actions).length > 0
  const { instructions, description } = task.completion[0]
  // Once the day is done or skipped the mission goes, and its description with it, as that is
  // drawn inside the same block.
  const mission = isOver ? null : instructions
  const isDark = program.theme?.isDarkTheme
  // A finished day with a breathing exercise and a lesson has neither mission nor buttons, so no
  // empty box is left behind. The hooks all stand above this return, as React needs them called on
  // each render.
  if (!mission && !hasButtons) return null

  return (
    <Box
      onLayout={onLayout}
      sx={{
        gap: '$px16',
        margin: '$px16',
        padding: '$px16',
        borderRadius: '$px24',
        backgroundColor: isDark ? 'whiteAlpha100' : 'grey50',
      }}
    >
      {mission ? (
        <Box sx={{ gap: '$px4' }}>
          <TextNext size="$text200" align="center" color={isDark ? 'yellow300' : 'action700'}>
            {t('healthProgram:task.yourMission')}
          </TextNext>
          <TextNext weight="medium" align="center">
            <PersonalizedText program={program}>{mission}</PersonalizedText>
          </TextNext>
          {description ? (
            <TextNext size="$text200" align="center" color="$caption">
              <PersonalizedText program={program}>{description}</PersonalizedText>
            </TextNext>
          ) : null}
        </Box>
      ) : null}
      <HealthProgramTaskActionButtons {...actions} />
    </Box>
  )
}
