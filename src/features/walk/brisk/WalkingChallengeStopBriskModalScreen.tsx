import { BottomSheet, Button } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT } from '../typed'
import { forgetBriskWalk, useStartedBriskInfo } from './startedWalk'
import { useBriskCompletionNotification } from './useBriskCompletionNotification'

/** A walk that is stopped counts for nothing. Its own page leaves once the walk has gone. */
export default function WalkingChallengeStopBriskModalScreen() {
  const t = useT()
  const close = useCloseScreen()
  const { brisk } = useStartedBriskInfo()
  const { cancelNotification } = useBriskCompletionNotification(brisk.type)

  function stop() {
    forgetBriskWalk()
    void cancelNotification()
    close()
  }
  return (
    <BottomSheet.View
      closeButton="close"
      title={t('walkingChallenge:brisk.stopModal.title')}
      message={t('walkingChallenge:brisk.stopModal.subtitle')}
    >
      <BottomSheet.Actions>
        <Button onPress={close}>{t('walkingChallenge:brisk.stopModal.continue')}</Button>
        <Button variant="secondary" onPress={stop}>
          {t('walkingChallenge:brisk.stopModal.stop')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
