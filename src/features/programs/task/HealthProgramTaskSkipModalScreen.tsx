/*
 * Asks for confirmation before a day is skipped. TaskPage finds the day from the route's params,
 * and SkipSheet offers to resume, which merely closes the sheet and leaves the status alone, or to
 * skip.
 */
import { BottomSheet, ButtonNext } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { toSpace } from '../destinations'
import { useTaskStatus } from '../state/useTaskStatus'
import { useT, type ProgramScreen } from '../typed'
import { Shield } from '../frame/Shield'
import { TaskPage, type ProgramTask } from './TaskPage'

type Props = ProgramScreen<'HealthProgramTaskSkipModal'>

export default function HealthProgramTaskSkipModalScreen({ navigation, route }: Props) {
  return <TaskPage {...route.params}>{(page) => <SkipSheet {...page} navigation={navigation} />}</TaskPage>
}

function SkipSheet({ program, task, navigation }: ProgramTask & Pick<Props, 'navigation'>) {
  const t = useT()
  const { updateTaskStatus } = useTaskStatus(program)
  const close = useCloseScreen()

  // Stores the status first, then closes the sheet and goes to the programme's space rather than
  // back to the day, which has nothing left to do today.
  function skip() {
    updateTaskStatus(task, 'skipped')
    close()
    navigation.navigate(...toSpace(program))
  }
  return (
    <BottomSheet.View
      closeButton="close"
      title={t('healthProgram:taskSkipModal.title')}
      message={t('healthProgram:taskSkipModal.message')}
    >
      <Shield>
        <BottomSheet.Actions>
          <ButtonNext onPress={close}>{t('healthProgram:taskSkipModal.cta.resume')}</ButtonNext>
          <ButtonNext variant="secondary" onPress={skip}>
            {t('healthProgram:taskSkipModal.cta.skip')}
          </ButtonNext>
        </BottomSheet.Actions>
      </Shield>
    </BottomSheet.View>
  )
}
