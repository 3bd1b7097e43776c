import { ButtonNext, VStack } from '@/design-system'
import type { FullHealthProgram } from '../../program/HealthProgram'
import { useFormatProgramString } from '../../program/useFormatProgramString'
import { HealthProgramReminderTimePicker } from '../../reminders/HealthProgramReminderTimePicker'
import { useReminderChoice } from '../../reminders/useChooseReminders'
import { useT } from '../../typed'
import { HealthProgramPostExerciseBottomSheet, type StepProps } from './HealthProgramPostExerciseBottomSheet'

interface Props extends StepProps {
  program: FullHealthProgram
  onSubmit(): void
  /** Called as well when the chosen reminders can't arrive. */
  onNotificationsOff(): void
}

/** Asks once when the programme may remind the member. */
export function HealthProgramPostExerciseReminderTimeBottomSheet(props: Props) {
  const { program, onSubmit, onNotificationsOff, ...sheet } = props
  const t = useT()
  const format = useFormatProgramString(program)
  const flow = program.postExerciseFlow
  const { picker, choose } = useReminderChoice(program, (areMuted) => {
    onSubmit()
    if (areMuted) onNotificationsOff()
  })

  return (
    <HealthProgramPostExerciseBottomSheet
      {...sheet}
      title={flow && format(flow.reminderTimeTitle)}
      subtitle={flow && format(flow.reminderTimeSubtitle)}
    >
      <HealthProgramReminderTimePicker {...picker} />
      <VStack gap="$px8">
        <ButtonNext disabled={!picker.daysOfWeek?.length} onPress={() => choose(picker.time ?? null)}>
          {t('healthProgram:reminderTimeModal.save')}
        </ButtonNext>
        <ButtonNext variant="secondary" onPress={() => choose(null)}>
          {t('healthProgram:reminderTimeModal.noReminder')}
        </ButtonNext>
      </VStack>
    </HealthProgramPostExerciseBottomSheet>
  )
}
