/*
 * Records a short answer, then swaps the recording animation for a loader while the server judges
 * it. A judged answer goes to `onHeard`, whether it passed or not; a failed recording or request
 * ends the test instead. The recording is never reset, so another attempt needs a fresh mount.
 */
import { useState } from 'react'
import { useSpeechRecognition } from '@/api-sdk/fr/eyecare'
import { Loader } from '@/design-system'
import { useIsMounted } from '@/foundation/hooks'
import { useAcuityContext } from '../context'
import { AudioRecordAnimation } from '../recording/MicrophonePulse'
import { useUpload } from '../recording/sendRecording'
import { useAnswer } from '../recording/useAnswer'

type OnHeard = (isReady: boolean) => void

/** Listens for four seconds, and tells whether the member said that they are in their place. */
export function ListenForReady({ onHeard }: { onHeard: OnHeard }) {
  const { fail } = useAcuityContext()
  const [recording, setRecording] = useState<string>()
  useAnswer({ seconds: 4, onRecorded: setRecording, onFailed: fail })
  return recording ? <Recognition uri={recording} onHeard={onHeard} /> : <AudioRecordAnimation />
}

function Recognition({ uri, onHeard }: { uri: string; onHeard: OnHeard }) {
  const { fail } = useAcuityContext()
  const { validateDistanceConfirmationAudio } = useSpeechRecognition()
  const isMounted = useIsMounted()
  useUpload({
    uri,
    delay: 0,
    send: validateDistanceConfirmationAudio,
    // The answer may arrive after the member has left, and must then neither move the test on nor
    // end it. Not having passed is a normal answer and doesn't count as a failure.
    onSent: (answer) =>
      void answer.then(
        ({ passed }) => isMounted.current && onHeard(passed),
        () => isMounted.current && fail(),
      ),
  })
  return <Loader size="xl" />
}
