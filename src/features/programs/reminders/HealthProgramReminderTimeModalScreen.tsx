import { BottomSheet, ButtonNext } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useProgramPage } from '../program/useProgramWithSlug'
import { Shield } from '../frame/Shield'
import { useT, type ProgramScreen } from '../typed'
import { HealthProgramReminderTimePicker } from './HealthProgramReminderTimePicker'
import { useReminderChoice } from './useChooseReminders'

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
  const { picker, choose } = useReminderChoice(program, (areMuted) => {
    if (areMuted) navigation.replace('HealthProgramNotificationDeactivatedModal')
    else close()
  })

  return (
    <BottomSheet.View closeButton="close" title={t('healthProgram:reminderTimeModal.title')}>
      <HealthProgramReminderTimePicker {...picker} />
      <Shield>
        <BottomSheet.Actions>
          <ButtonNext disabled={!picker.daysOfWeek?.length} onPress={() => choose(picker.time ?? null)}>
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
