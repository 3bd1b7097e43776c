import { useState } from 'react'
import { ButtonNext, VStack } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useNotificationPermission } from '@/shared/common-mobile/notifications/useNotificationPermission'
import type { FullHealthProgram } from '../../program/HealthProgram'
import { useFormatProgramString } from '../../program/useFormatProgramString'
import { HealthProgramReminderTimePicker } from '../../reminders/HealthProgramReminderTimePicker'
import { useChooseReminders } from '../../reminders/useChooseReminders'
import { useT } from '../../typed'
import { HealthProgramPostExerciseBottomSheet } from './HealthProgramPostExerciseBottomSheet'
import type { StepProps } from './StepProps'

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
  const chooseReminders = useChooseReminders(program)
  const { hasNotificationPermission } = useNotificationPermission()
  const { guard } = useSendGuard()
  const [daysOfWeek, setDaysOfWeek] = useState<readonly number[]>()
  const [time, setTime] = useState<Date>()
  const flow = program.postExerciseFlow

  const choose = (chosenTime: Date | null) =>
    guard(() => {
      const hasReminders = chooseReminders(daysOfWeek ?? [], chosenTime)
      onSubmit()
      if (hasReminders && hasNotificationPermission === false) onNotificationsOff()
      return DONE
    })

  return (
    <HealthProgramPostExerciseBottomSheet
      {...sheet}
      title={flow && format(flow.reminderTimeTitle)}
      subtitle={flow && format(flow.reminderTimeSubtitle)}
    >
      <HealthProgramReminderTimePicker
        program={program}
        daysOfWeek={daysOfWeek}
        time={time}
        onChange={(newDays, newTime) => {
          setDaysOfWeek(newDays)
          setTime(newTime)
        }}
      />
      <VStack gap="$px8">
        <ButtonNext disabled={!daysOfWeek?.length} onPress={() => choose(time ?? null)}>
          {t('healthProgram:reminderTimeModal.save')}
        </ButtonNext>
        <ButtonNext variant="secondary" onPress={() => choose(null)}>
          {t('healthProgram:reminderTimeModal.noReminder')}
        </ButtonNext>
      </VStack>
    </HealthProgramPostExerciseBottomSheet>
  )
}
