import { useState } from 'react'
import type { Validation } from '@/api-sdk/fr/eyecare'
import { useIsMounted } from '@/foundation/hooks'
import { useStoredBoolean } from '@/foundation/stored'
import { useAcuityContext } from '../context'
import type { EyeProps } from '../interludes/TestFlow'
import { AcuityRotatingDebugInfo } from './AcuityRotatingDebugInfo'
import { AcuityRotatingTest } from './AcuityRotatingTest'
import { AcuityRotatingTestInterlude } from './AcuityRotatingTestInterlude'
import { afterAttempt, firstAttempt, mayDecide } from './eyeRule'

/** Tests one eye. */
export function AcuityRotatingTestManager({ eye, testCorrelationId, onComplete }: EyeProps) {
  const { fail } = useAcuityContext()
  const [isDebugging] = useStoredBoolean('ACUITY_DEBUG')
  const isMounted = useIsMounted()
  const [attempt, setAttempt] = useState(firstAttempt)
  const [recording, setRecording] = useState<string>()
  /** Those of the current size, in the order of its attempts. */
  const [answers, setAnswers] = useState<readonly Promise<Validation>[]>([])

  function take(answer: Promise<Validation>) {
    const ofSize = [...answers, answer]
    function goOn(given: readonly Validation[]) {
      if (!isMounted.current) return
      const next = afterAttempt(
        attempt,
        given.map(({ passed }) => passed === true),
      )
      if (typeof next === 'boolean') return onComplete(next)
      setAnswers(next.size === attempt.size ? ofSize : [])
      setAttempt(next)
      setRecording(undefined)
    }
    // A lost line tells nothing of an eye. It also counts for answers that nobody waits for.
    answer.catch(() => isMounted.current && fail())
    if (mayDecide(attempt)) Promise.all(ofSize).then(goOn, () => {})
    else goOn([])
  }

  if (recording)
    return (
      <AcuityRotatingTestInterlude
        {...attempt}
        eye={eye}
        audioFileLocation={recording}
        testCorrelationId={testCorrelationId}
        onOrientationComplete={take}
      />
    )
  return (
    <AcuityRotatingTest {...attempt} onSetComplete={setRecording}>
      {isDebugging && <AcuityRotatingDebugInfo {...attempt} answers={answers} />}
    </AcuityRotatingTest>
  )
}
