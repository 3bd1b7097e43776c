import { BottomSheet, ListItem } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useProgramPage } from '../program/useProgramWithSlug'
import { useT, type ProgramScreen } from '../typed'

type Props = ProgramScreen<'HealthProgramSettingsModal'>

export default function HealthProgramSettingsModalScreen({ navigation, route }: Props) {
  const t = useT()
  const { programSlug } = route.params
  const { program, queries } = useProgramPage(programSlug)
  if (!program) return <PendingPage queries={queries} mayBeGone />
  // Each sheet takes the place of this one: opened above it, closing it would lead back here.
  return (
    <BottomSheet.View closeButton="close" title={t('healthProgram:settingsModal.title')}>
      {program.notifications && (
        <ListItem
          title={t('healthProgram:settingsModal.reminders')}
          decorProps={{ type: 'emoji', visual: '🔔' }}
          onPress={() => navigation.replace('HealthProgramReminderTimeModal', { programSlug })}
        />
      )}
      <ListItem
        title={t('healthProgram:settingsModal.quitProgram')}
        decorProps={{ type: 'emoji', visual: '🚪' }}
        onPress={() => navigation.replace('HealthProgramQuitModal', { programSlug })}
      />
    </BottomSheet.View>
  )
}
