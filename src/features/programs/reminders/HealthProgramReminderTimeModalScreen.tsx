import { useState } from 'react'
import { BottomSheet, ButtonNext } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useNotificationPermission } from '@/shared/common-mobile/notifications/useNotificationPermission'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useProgramPage } from '../program/useProgramWithSlug'
import { Shield } from '../frame/Shield'
import { useT, type ProgramScreen } from '../typed'
import { HealthProgramReminderTimePicker } from './HealthProgramReminderTimePicker'
import { useChooseReminders } from './useChooseReminders'
import { usePreferredReminderTime } from './usePreferredReminderTime'

type Props = ProgramScreen<'HealthProgramReminderTimeModal'>

export default function HealthProgramReminderTimeModalScreen({ navigation, route }: Props) {
  const { program, queries } = useProgramPage(route.params.programSlug)
  if (!program) return <PendingPage queries={queries} mayBeGone />
  return <ReminderTimeSheet program={program} navigation={navigation} />
}

function ReminderTimeSheet({
  program,
  navigation,
}: Pick<Props, 'navigation'> & { program: FullHealthProgram }) {
  const t = useT()
  const close = useCloseScreen()
  const { guard } = useSendGuard()
  const chooseReminders = useChooseReminders(program)
  const { hasNotificationPermission } = useNotificationPermission()
  const { preferredReminderDaysOfWeek, preferredReminderTime } = usePreferredReminderTime(program)
  const [daysOfWeek, setDaysOfWeek] = useState<readonly number[] | undefined>(preferredReminderDaysOfWeek)
  const [time, setTime] = useState(preferredReminderTime)

  const choose = (chosenTime: Date | null) =>
    guard(() => {
      const hasReminders = chooseReminders(daysOfWeek ?? [], chosenTime)
      if (hasReminders && hasNotificationPermission === false)
        navigation.replace('HealthProgramNotificationDeactivatedModal')
      else close()
      return DONE
    })

  return (
    <BottomSheet.View closeButton="close" title={t('healthProgram:reminderTimeModal.title')}>
      <HealthProgramReminderTimePicker
        program={program}
        daysOfWeek={daysOfWeek}
        time={time}
        onChange={(newDays, newTime) => {
          setDaysOfWeek(newDays)
          setTime(newTime)
        }}
      />
      <Shield>
        <BottomSheet.Actions>
          <ButtonNext disabled={!daysOfWeek?.length} onPress={() => choose(time ?? null)}>
            {t('healthProgram:reminderTimeModal.save')}
          </ButtonNext>
          <ButtonNext variant="secondary" onPress={() => choose(null)}>
            {t('healthProgram:reminderTimeModal.noReminder')}
          </ButtonNext>
        </BottomSheet.Actions>
      </Shield>
    </BottomSheet.View>
  )
}
