import { useSpeechRecognition, type Eye, type Validation } from '@/api-sdk/fr/eyecare'
import { SendingPage } from '../interludes/SendingPage'
import type { Attempt } from './eyeRule'

const LOADER_MS = 750

interface Props extends Attempt {
  eye: Eye
  /** The recording's local address. */
  audioFileLocation: string
  testCorrelationId: string
  /** Gets the answer while the server still judges it. */
  onOrientationComplete(answer: Promise<Validation>): void
}

/** Sends one recorded answer. It stays for as long as the next E depends on the server. */
export function AcuityRotatingTestInterlude({ audioFileLocation, onOrientationComplete, ...attempt }: Props) {
  const { validateRotatingTestAudio } = useSpeechRecognition()
  return (
    <SendingPage
      uri={audioFileLocation}
      delay={LOADER_MS}
      send={(uri) => validateRotatingTestAudio(uri, attempt)}
      onSent={onOrientationComplete}
    />
  )
}
