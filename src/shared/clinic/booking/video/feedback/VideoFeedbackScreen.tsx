import { Screen } from '@/design-system'
import { VideoFeedbackForm } from './VideoFeedbackForm'

export function VideoFeedbackScreen({ onExitCall }: { onExitCall(): void }) {
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav rightItem={<Screen.BackButton visual="Close" onPress={onExitCall} />} />
      <Screen.KeyboardAwareScrollView>
        <VideoFeedbackForm onFeedbackSent={onExitCall} />
      </Screen.KeyboardAwareScrollView>
    </Screen.Container>
  )
}
