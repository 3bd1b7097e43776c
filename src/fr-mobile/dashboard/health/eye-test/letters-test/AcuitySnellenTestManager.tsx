/*
 * Takes one eye through its rows, turn by turn. A row is shown and recorded, the recording is
 * sent, and the answer chooses the next row or ends the eye through `onComplete`. Whether there is
 * a recording decides which of the two pages is drawn. Whatever prevents a judgement, such as a
 * missing row or a failed request, goes to `fail` and not to `onComplete`.
 */
import { useEffect, useState } from 'react'
import {
  useAcuitySnellenTestQuery,
  useSpeechRecognition,
  type SnellenTest,
  type Validation,
} from '@/api-sdk/fr/eyecare'
import { Loader } from '@/design-system'
import { useIsMounted } from '@/foundation/hooks'
import { useStoredBoolean } from '@/foundation/stored'
import { useAcuityContext } from '../context'
import { ListeningPage } from '../interludes/ListeningPage'
import { SendingPage } from '../interludes/SendingPage'
import type { EyeProps } from '../interludes/TestFlow'
import { AcuitySnellenDebugInfo } from './AcuitySnellenDebugInfo'
import { AcuitySnellenTestOptotypes } from './AcuitySnellenTestOptotypes'
import { afterRow, firstRow, rowOf, type LettersAttempt } from './letterRule'

const SECONDS_TO_READ = 10
const LOADER_MS = 1000

interface RowProps {
  attempt: LettersAttempt
  results?: Validation
  onRecorded(uri: string): void
}

/**
 * The listening page learns through `isShown` that the letters are on screen, which is false until
 * the optotypes report it. Pictures that can't be loaded end in `fail`.
 */
function Row({ attempt, results, onRecorded }: RowProps) {
  const { fail } = useAcuityContext()
  const [isDebugging] = useStoredBoolean('ACUITY_DEBUG')
  const [isShown, setIsShown] = useState(false)
  const { letters, size } = attempt
  return (
    <ListeningPage
      seconds={SECONDS_TO_READ}
      onRecorded={onRecorded}
      isShown={isShown}
      optotype={
        <AcuitySnellenTestOptotypes
          letters={letters}
          size={size}
          onShown={() => setIsShown(true)}
          onFailed={fail}
        />
      }
    >
      {isDebugging && <AcuitySnellenDebugInfo attempt={attempt} results={results} />}
    </ListeningPage>
  )
}

function Rows({ test, eye, testCorrelationId, onComplete }: EyeProps & { test: SnellenTest }) {
  const { fail } = useAcuityContext()
  const { validateSnellenTestAudio } = useSpeechRecognition()
  const isMounted = useIsMounted()
  // A refresh may bring other rows while this one is read.
  const [rows] = useState(test)
  // Holds the size and the counts but no letters, which are looked up on each render.
  const [place, setPlace] = useState(firstRow)
  const [recording, setRecording] = useState<string>()
  const [results, setResults] = useState<Validation>()
  const letters = rowOf(rows, eye, place)

  // Reporting waits for an effect, since `fail` must not run while rendering; the page stays empty
  // meanwhile.
  useEffect(() => {
    if (!letters) fail()
  }, [letters, fail])
  if (!letters) return null

  const attempt = { ...place, letters }
  // An answer can arrive after the member has left, and must then move nothing.
  function goOn(answer: Validation) {
    if (!isMounted.current) return
    // Only an explicit `true` counts as right. From size 1 with two wrong rows behind, at attempt
    // 3, a right answer leads to size 2 at attempt 4, and a wrong one gives `false`, which ends
    // the eye.
    const next = afterRow(place, answer.passed === true)
    if (typeof next === 'boolean') return onComplete(next)
    setResults(answer)
    setPlace(next)
    // Without a recording the next row is drawn; keeping it would leave the sending page up.
    setRecording(undefined)
  }

  // The attempt count grows with each row, so the key mounts a fresh `Row` whose `isShown` starts
  // at false again.
  if (!recording)
    return <Row key={place.attemptCount} attempt={attempt} results={results} onRecorded={setRecording} />
  return (
    <SendingPage
      uri={recording}
      delay={LOADER_MS}
      send={(uri) => validateSnellenTestAudio(uri, { ...attempt, eye, testCorrelationId })}
      // A lost line tells nothing of an eye.
      onSent={(answer) => void answer.then(goOn, () => isMounted.current && fail())}
    />
  )
}

/** Tests one eye with rows of letters that get smaller. */
export function AcuitySnellenTestManager(props: EyeProps) {
  const { data } = useAcuitySnellenTestQuery()
  return data ? <Rows {...props} test={data} /> : <Loader size="xl" sx={{ margin: 'auto' }} />
}
