import { BottomSheet, Button, ButtonNext } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useNotificationPermission } from '@/shared/common-mobile/notifications/useNotificationPermission'
import { Shield } from '../frame/Shield'
import { useT, type ProgramScreen } from '../typed'

type Props = ProgramScreen<'HealthProgramNotificationDeactivatedModal'>

/** Without notifications, no reminder reaches the member. */
export default function HealthProgramNotificationDeactivatedModalScreen({ route }: Props) {
  const t = useT()
  const close = useCloseScreen()
  const { requestNotificationPermission } = useNotificationPermission()
  const message = route.params?.variant === 'after-survey' ? 'afterSurvey' : 'enrolled'

  function switchOn() {
    void requestNotificationPermission({ canOpenSettings: true })
    close()
  }
  return (
    <BottomSheet.View
      closeButton="close"
      emojis={['⚠️']}
      title={t('healthProgram:notificationDeactivatedModal.title')}
      message={t(`healthProgram:notificationDeactivatedModal.message.${message}`)}
    >
      <Shield>
        <BottomSheet.Actions>
          <ButtonNext onPress={switchOn}>{t('healthProgram:notificationDeactivatedModal.cta')}</ButtonNext>
          <Button size="sm" variant="plain" onPress={close}>
            {t('healthProgram:notificationDeactivatedModal.dismissCta')}
          </Button>
        </BottomSheet.Actions>
      </Shield>
    </BottomSheet.View>
  )
}
