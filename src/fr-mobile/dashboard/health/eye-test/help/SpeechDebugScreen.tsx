import { useState } from 'react'
import { AcuityOptotypeDirectionEnum, useSpeechRecognition } from '@/api-sdk/fr/eyecare'
import { BaseText, Button, List, TabList, VStack } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { AudioRecordAnimation } from '../recording/MicrophonePulse'
import { sendRecording } from '../recording/sendRecording'
import { useAnswer } from '../recording/useAnswer'

const directions = Object.values(AcuityOptotypeDirectionEnum)
const SIZES = ['1', '2', '3']

/** For staff: says what the server makes of one answer. */
export default function SpeechDebugScreen() {
  const { validateRotatingTestAudio } = useSpeechRecognition()
  const [direction, setDirection] = useState<AcuityOptotypeDirectionEnum>('Up')
  const [size, setSize] = useState('1')
  const [isRecording, setIsRecording] = useState(false)
  const [answer, setAnswer] = useState('')

  async function ask(uri: string) {
    setIsRecording(false)
    setAnswer('…')
    const testCorrelationId = crypto.randomUUID()
    const attempt = {
      eye: 'left',
      attemptCount: 1,
      size: Number(size),
      testCorrelationId,
      direction,
    } as const
    setAnswer(
      await sendRecording(uri, (sent) => validateRotatingTestAudio(sent, attempt)).then(
        (validation) => JSON.stringify(validation, null, 2),
        String,
      ),
    )
  }
  function fail() {
    setIsRecording(false)
    setAnswer('Nothing was recorded')
  }

  return (
    <StepPage title="Speech recognition">
      <List.Header title="Direction" />
      <TabList
        items={directions.map((title) => ({ title }))}
        selectedIndex={directions.indexOf(direction)}
        onPress={(_, { title }) => setDirection(title)}
      />
      <List.Header title="Size" />
      <TabList
        items={SIZES.map((title) => ({ title }))}
        selectedIndex={SIZES.indexOf(size)}
        onPress={(_, { title }) => setSize(title)}
      />
      <VStack gap="$px16" sx={{ alignItems: 'center', paddingVertical: '$px24' }}>
        {isRecording ? (
          <Recording onRecorded={(uri) => void ask(uri)} onFailed={fail} />
        ) : (
          <Button onPress={() => setIsRecording(true)}>Record four seconds</Button>
        )}
        <BaseText role="status">{answer}</BaseText>
      </VStack>
    </StepPage>
  )
}

function Recording(props: { onRecorded(uri: string): void; onFailed(): void }) {
  useAnswer({ seconds: 4, ...props })
  return <AudioRecordAnimation />
}
