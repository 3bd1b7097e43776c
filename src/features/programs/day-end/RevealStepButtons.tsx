/*
 * Offers the buttons that end a finished day: leaving, and starting the next day if that is open
 * already. The next day is worked out from the programme's status and its active task, and how the
 * member feels decides which way is put first.
 */
import { ButtonNext, VStack } from '@/design-system'
import type { FullHealthProgram, HealthProgramTask } from '../program/HealthProgram'
import { useProgramStatus } from '../program/useProgramStatus'
import { useActiveTask } from '../state/useActiveTask'
import { Shield } from '../frame/Shield'
import { nextDayOf } from '../task/completed/nextDayOf'
import { useT } from '../typed'

interface Props {
  program: FullHealthProgram
  /** The member has just said so: a pause comes first. */
  feelsWorse: boolean
  onLeave(): void
  onStart(task: HealthProgramTask): void
}

/** The ways out of a finished day. */
export function RevealStepButtons({ program, feelsWorse, onLeave, onStart }: Props) {
  const t = useT()
  const next = nextDayOf(useProgramStatus().getProgramStatus(program), useActiveTask(program))
  // One button remains. A next day that is still closed gives "seeYouTomorrow"; no next day, or a
  // member who feels worse, gives "backToHome".
  if (!next?.isAvailableNow)
    return (
      <Shield>
        <ButtonNext onPress={onLeave}>
          {t(`healthProgram:postExercise.${next && !feelsWorse ? 'seeYouTomorrow' : 'backToHome'}`)}
        </ButtonNext>
      </Shield>
    )
  const start = { label: t('healthProgram:postExercise.startExercise'), onPress: () => onStart(next.task) }
  const later = { label: t('healthProgram:postExercise.doExerciseLater'), onPress: onLeave }
  // The first of the pair becomes the prominent button and the second the small plain one, so
  // feeling worse swaps their weight but takes neither away.
  const [main, other] = feelsWorse ? [later, start] : [start, later]
  return (
    <Shield>
      <VStack gap="$px8">
        <ButtonNext onPress={main.onPress}>{main.label}</ButtonNext>
        <ButtonNext size="sm" variant="plain" onPress={other.onPress}>
          {other.label}
        </ButtonNext>
      </VStack>
    </Shield>
  )
}
