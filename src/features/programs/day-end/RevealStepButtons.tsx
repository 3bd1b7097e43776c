import { ButtonNext, VStack } from '@/design-system'
import type { FullHealthProgram, HealthProgramTask } from '../program/HealthProgram'
import { useProgramStatus } from '../program/useProgramStatus'
import { useActiveTask } from '../state/useActiveTask'
import { Shield } from '../frame/Shield'
import { nextDayOf } from '../task/completed/nextDayOf'
import { useT } from '../typed'

interface Props {
  program: FullHealthProgram
  onLeave(): void
  onStart(task: HealthProgramTask): void
}

/** The ways out of a finished day. */
export function RevealStepButtons({ program, onLeave, onStart }: Props) {
  const t = useT()
  const next = nextDayOf(useProgramStatus().getProgramStatus(program), useActiveTask(program))
  if (!next?.isAvailableNow)
    return (
      <Shield>
        <ButtonNext onPress={onLeave}>
          {t(`healthProgram:postExercise.${next ? 'seeYouTomorrow' : 'backToHome'}`)}
        </ButtonNext>
      </Shield>
    )
  return (
    <Shield>
      <VStack gap="$px8">
        <ButtonNext onPress={() => onStart(next.task)}>
          {t('healthProgram:postExercise.startExercise')}
        </ButtonNext>
        <ButtonNext size="sm" variant="plain" onPress={onLeave}>
          {t('healthProgram:postExercise.doExerciseLater')}
        </ButtonNext>
      </VStack>
    </Shield>
  )
}
