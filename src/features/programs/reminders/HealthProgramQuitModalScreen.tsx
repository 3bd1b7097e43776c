import { BottomSheet, Button, ButtonNext, showToast } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { toSpace } from '../destinations'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useFormatProgramString } from '../program/useFormatProgramString'
import { useProgramPage } from '../program/useProgramWithSlug'
import { useQuitProgram } from '../state/useQuitProgram'
import { Shield } from '../frame/Shield'
import { useT, type ProgramScreen } from '../typed'

type Props = ProgramScreen<'HealthProgramQuitModal'>

export default function HealthProgramQuitModalScreen({ navigation, route }: Props) {
  const { program, queries } = useProgramPage(route.params.programSlug)
  if (!program) return <PendingPage queries={queries} mayBeGone />
  return <QuitSheet program={program} navigation={navigation} />
}

/** Asks why the member leaves. Any reason ends the programme. */
function QuitSheet({ program, navigation }: Pick<Props, 'navigation'> & { program: FullHealthProgram }) {
  const t = useT()
  const format = useFormatProgramString(program)
  const close = useCloseScreen()
  const { guard } = useSendGuard()
  const { quitProgram } = useQuitProgram(program)
  const unknownReason = t('healthProgram:quitProgramModal.feedback.unknownReason')

  const quit = (feedbackTitle: string, feedbackId: string) =>
    guard(() => {
      quitProgram(feedbackTitle, feedbackId)
      showToast({ message: t('healthProgram:quitProgramModal.confirmationToast') })
      close()
      navigation.navigate(...toSpace(program))
      return DONE
    })

  return (
    <BottomSheet.View
      closeButton="close"
      title={t('healthProgram:quitProgramModal.title')}
      subtitle={t('healthProgram:quitProgramModal.subTitle')}
    >
      <Shield>
        <BottomSheet.Actions>
          {program.reasonToQuitGenericFeedbacks.map(({ feedbackId, feedbackTitle }) => (
            <ButtonNext key={feedbackId} variant="secondary" onPress={() => quit(feedbackTitle, feedbackId)}>
              {format(feedbackTitle)}
            </ButtonNext>
          ))}
          <ButtonNext variant="secondary" onPress={() => quit(unknownReason, 'other_reason')}>
            {unknownReason}
          </ButtonNext>
          <Button variant="danger-secondary" onPress={close}>
            {t('healthProgram:quitProgramModal.cta.skip')}
          </Button>
        </BottomSheet.Actions>
      </Shield>
    </BottomSheet.View>
  )
}
