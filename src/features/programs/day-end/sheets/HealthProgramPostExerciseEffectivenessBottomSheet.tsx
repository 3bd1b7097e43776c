import { useState } from 'react'
import { ButtonNext } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useFormatProgramString } from '../../program/useFormatProgramString'
import type { ProgramTask } from '../../task/TaskPage'
import { useProgramTracking } from '../../tracking/useProgramTracking'
import { useT } from '../../typed'
import { isEffectiveRating } from '../effectiveness'
import { EffectivenessSlider } from '../EffectivenessSlider'
import { HealthProgramPostExerciseBottomSheet, type StepProps } from './HealthProgramPostExerciseBottomSheet'

interface Props extends ProgramTask, StepProps {
  onSubmit(wasEffective: boolean): void
}

/** Asks how the member feels after the day. */
export function HealthProgramPostExerciseEffectivenessBottomSheet({
  program,
  task,
  onSubmit,
  ...sheet
}: Props) {
  const t = useT()
  const { trackProgramEvent } = useProgramTracking(program)
  const { guard } = useSendGuard()
  const [rating, setRating] = useState<number>()
  const question = useFormatProgramString(program)(program.postExerciseFlow?.effectivenessQuestion ?? '')

  function submit() {
    if (rating === undefined) return undefined
    trackProgramEvent({
      name: 'health_program_task_effectiveness',
      properties: { day: task.day, taskId: task.id, rating },
    })
    onSubmit(isEffectiveRating(rating))
    return DONE
  }
  return (
    <HealthProgramPostExerciseBottomSheet {...sheet} title={question}>
      <EffectivenessSlider question={question} rating={rating} onChange={setRating} />
      <ButtonNext disabled={rating === undefined} onPress={() => guard(submit)}>
        {t('healthProgram:postExercise.effectiveness.cta')}
      </ButtonNext>
    </HealthProgramPostExerciseBottomSheet>
  )
}
