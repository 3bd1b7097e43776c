import { Alert, Button, HStack, IconButton, Text, VStack } from '@/design-system'
import { NotAuthorized } from '../papers/choosing/NotAuthorized'
import { useT } from './typed'
import { MAX_SECONDS, type VoiceMessage } from './useVoiceMessage'

const TEXTS = 'commonMobile:asyncContactForm.voiceMessageRecorder'

const clock = (seconds: number) => `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`

export function VoiceMessageRecorder({ voice, disabled }: { voice: VoiceMessage; disabled: boolean }) {
  const t = useT()
  const { state, recording, problem } = voice

  // One button through all the states, so that it keeps the keyboard's focus.
  function control() {
    const stop = () => voice.stopAudio()
    if (state === 'recording') return { icon: 'MicOff', label: t(`${TEXTS}.stop`), onPress: stop } as const
    if (state === 'playing') return { icon: 'Pause', label: t(`${TEXTS}.stopReplay`), onPress: stop } as const
    if (!recording) return { icon: 'Mic', label: t(`${TEXTS}.record`), onPress: voice.record } as const
    const label = t(`${TEXTS}.play`, { length: clock(Math.round(recording.seconds)) })
    return { icon: 'Play', label, onPress: () => voice.play(recording) } as const
  }
  const { label, ...button } = control()

  return (
    <VStack gap="$px8">
      <HStack gap="$px8" sx={{ alignItems: 'center' }}>
        <Button
          {...button}
          variant={state === 'recording' ? 'danger' : 'secondary'}
          progress={state === 'preparing'}
          disabled={disabled}
          style={{ flex: 1 }}
        >
          {label}
        </Button>
        {recording && (
          <IconButton
            visual="Trash"
            variant="danger-secondary"
            accessibilityLabel={t(`${TEXTS}.delete`)}
            disabled={disabled || state === 'preparing'}
            onPress={voice.discard}
          />
        )}
      </HStack>
      {state === 'recording' && (
        <Text role="timer" color="grey800" textAlign="center">
          {`${clock(voice.elapsed)} / ${clock(MAX_SECONDS)}`}
        </Text>
      )}
      {problem === 'refused' && <NotAuthorized message={t(`${TEXTS}.refused`)} />}
      {problem === 'failed' && <Alert variant="negative" description={t(`${TEXTS}.failed`)} />}
    </VStack>
  )
}
