import { BottomSheet, Button } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { forgetBriskWalk, useStartedBriskInfo } from '../brisk/startedWalk'
import { useBriskCompletionNotification } from '../brisk/useBriskCompletionNotification'
import { useWalkStartDate } from '../progress/useWalkStartDate'
import { useT, type WalkScreen } from '../typed'
import { useSendOrTell } from './useSendOrTell'

type Props = WalkScreen<'WalkingChallengeTerminationConfirmationModal'>

export default function WalkingChallengeTerminationConfirmationModalScreen({ navigation }: Props) {
  const t = useT()
  const close = useCloseScreen()
  // None of them has anything to show to somebody who has left.
  const closeWalk = useCloseScreen(
    'PlayerSettingScreen',
    'PlayerProfileScreen',
    'WalkingChallengeLeaderboardScreen',
    'WalkingChallengeStepsScreen',
  )
  const { resetStartDateAsync } = useWalkStartDate()
  const { brisk } = useStartedBriskInfo()
  const { cancelNotification } = useBriskCompletionNotification(brisk.type)
  const { send, isSending } = useSendOrTell(t('walkingChallenge:terminationConfirmation.failed'))

  const leave = () =>
    send(async () => {
      await resetStartDateAsync()
      // A brisk walk that is under way would be declared for somebody who has left.
      forgetBriskWalk()
      void cancelNotification()
      closeWalk()
      navigation.navigate('WalkingChallengeSplashScreen')
    })
  return (
    <BottomSheet.View
      closeButton="close"
      title={t('walkingChallenge:terminationConfirmation.title')}
      message={t('walkingChallenge:terminationConfirmation.subtitle')}
    >
      <BottomSheet.Actions>
        <Button variant="danger" progress={isSending} onPress={leave}>
          {t('walkingChallenge:terminationConfirmation.yes')}
        </Button>
        <Button variant="secondary" onPress={close}>
          {t('walkingChallenge:terminationConfirmation.no')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
