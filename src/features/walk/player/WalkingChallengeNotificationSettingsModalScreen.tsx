import { useUnsetWalkNotificationsMutation } from '@/api-sdk/fr/walk'
import { BottomSheet, Button } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../typed'
import { useSendOrTell } from './useSendOrTell'

/** Asks before the walk's notifications end. */
export default function WalkingChallengeNotificationSettingsModalScreen() {
  const t = useT()
  const close = useCloseScreen()
  const { trackEvent } = useTracking()
  const { mutateAsync: optOut } = useUnsetWalkNotificationsMutation()
  const { send, isSending } = useSendOrTell(t('walkingChallenge:notificationSettings.failed'))

  const leave = () =>
    send(async () => {
      trackEvent({ name: 'button_clicked', properties: { name: 'walk_notifications_optout' } })
      await optOut()
      close()
    })
  return (
    <BottomSheet.View
      closeButton="close"
      title={t('walkingChallenge:notificationSettings.title')}
      message={t('walkingChallenge:notificationSettings.subtitle')}
    >
      <BottomSheet.Actions>
        <Button onPress={close}>{t('walkingChallenge:notificationSettings.stay')}</Button>
        <Button variant="danger-secondary" progress={isSending} onPress={leave}>
          {t('walkingChallenge:notificationSettings.leave')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
