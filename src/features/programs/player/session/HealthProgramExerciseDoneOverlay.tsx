/*
 * Closes a session with a card for the day's task and two ways on: complete the day, or watch the
 * films again. Both buttons go through `press`, which tracks the click and then calls what the
 * session handed in. The overlay keeps no state; the session decides when it appears and
 * disappears.
 */
import { StyleSheet } from 'react-native'
import { BaseText, Box, Button, Icon } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { getTaskPicture, getTaskTitle } from '../../program/descriptions'
import type { HealthProgram, HealthProgramTask } from '../../program/HealthProgram'
import { useProgramTracking } from '../../tracking/useProgramTracking'
import { useT } from '../../typed'
import { HealthProgramExerciseOverlay, OverlayCard } from './HealthProgramExerciseOverlay'
import { Shade } from './Shade'

/**
 * Both `program` and `task` are required here, though optional for the player: the session shows
 * this card only when it has the two of them.
 */
interface Props {
  program: HealthProgram
  task: HealthProgramTask
  onComplete(): void
  /**
   * The session takes the card away and opens the first exercise from its beginning, with its demo
   * if there is one.
   */
  onRestart(): void
}

/** At the end of a day's films: is the day done, or once more? */
export function HealthProgramExerciseDoneOverlay({ program, task, onComplete, onRestart }: Props) {
  const t = useT()
  const { trackProgramEvent } = useProgramTracking(program)
  // Used twice: as the label of the group that takes the focus, and as the visible heading.
  const title = getTaskTitle(task)

  // Builds a press handler; nothing is tracked or called while rendering. The event goes out
  // before `act`, which may take this overlay off the screen.
  const press = (name: string, act: () => void) => () => {
    trackProgramEvent({ name: 'button_clicked', properties: { name } })
    act()
  }

  return (
    <HealthProgramExerciseOverlay label={title}>
      <OverlayCard>
        <DatoImage image={getTaskPicture(task)} preserveAspectRatio={false} style={StyleSheet.absoluteFill} />
        <Shade height={64} />
        <Box style={styles.badge}>
          <Icon visual="CheckAlt" size="size16" color="positive700" />
          <BaseText size="size14" weight="medium" color="positive700">
            {t('healthProgram:exerciseSession.done')}
          </BaseText>
        </Box>
        <BaseText role="heading" aria-level={1} weight="medium" color="white" sx={{ padding: '$px16' }}>
          {title}
        </BaseText>
      </OverlayCard>
      <Box sx={{ gap: '$px12', alignItems: 'center' }}>
        <Button size="lg" onPress={press('health_program_complete_exercise_session', onComplete)}>
          {t('healthProgram:exerciseSession.completeCta')}
        </Button>
        <Button
          variant="secondary"
          icon="Refresh"
          onPress={press('health_program_watch_exercise_session_again', onRestart)}
        >
          {t('healthProgram:exerciseSession.restartCta')}
        </Button>
      </Box>
    </HealthProgramExerciseOverlay>
  )
}

/**
 * The badge is positioned absolutely, out of the card's flow, which pushes its content to the
 * foot: only the heading stands there.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 16,
    right: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: 'white',
  },
})
