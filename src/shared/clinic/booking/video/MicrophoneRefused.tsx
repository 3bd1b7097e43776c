import { Screen } from '@/design-system'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { useT } from '../../typed'

interface Props {
  isMicrophoneBlocked: boolean
  /** Opens the settings when the system won't ask again. */
  askForMicrophone(): unknown
}

export function MicrophoneRefused({ isMicrophoneBlocked, askForMicrophone }: Props) {
  const t = useT()
  return (
    <ErrorScreen
      leftItem={<Screen.BackButton />}
      title={t('medicalChat:videoChat.microphone.title')}
      message={t('medicalChat:videoChat.microphone.description')}
      buttonLabel={t(
        isMicrophoneBlocked
          ? 'medicalChat:videoChat.microphone.openSettings'
          : 'medicalChat:videoChat.microphone.allow',
      )}
      onPress={askForMicrophone}
    />
  )
}
