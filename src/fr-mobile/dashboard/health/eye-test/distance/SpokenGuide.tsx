/*
 * Leads the member through spoken instructions, a request to say they are ready, and up to five
 * attempts at hearing it. One understood answer starts the test; after the fifth miss, a modal
 * takes the place of the round. The outer component decides between round and modal, and the round
 * keeps its own step and attempt.
 */
import { useState } from 'react'
import { useAcuityContext } from '../context'
import { useEndsTest } from '../recording/useEndsTest'
import { useSoundAutoplay } from '../sounds/useSoundAutoplay'
import { AcuityManualDistanceTimeoutModal } from './AcuityManualDistanceTimeoutModal'
import { ListenForReady } from './ListenForReady'
import { ManualDistanceInstructions } from './ManualDistanceInstructions'

const ATTEMPTS = 5

/** Sends the member back by voice, and starts the test once it hears that they are in their place. */
export function SpokenGuide() {
  const { distanceSetupType, setDistanceSetupTutorialSeen, goOn } = useAcuityContext()
  const [firstStep, setFirstStep] = useState<GuideStep>('walkBack')
  const [isMisunderstood, setIsMisunderstood] = useState(false)

  function start() {
    // Whoever has measured otherwise wasn't told to take their shoes off.
    setDistanceSetupTutorialSeen(distanceSetupType === 'heelToToe')
    goOn('AcuitySetupDistanceManual')
  }
  // The modal had unmounted the old round, so a new one mounts with attempt 1. It skips the
  // walking instructions and begins by asking again.
  function retry() {
    setFirstStep('askForReady')
    setIsMisunderstood(false)
  }
  return (
    <>
      {!isMisunderstood && (
        <Round firstStep={firstStep} onReady={start} onMisunderstood={() => setIsMisunderstood(true)} />
      )}
      <AcuityManualDistanceTimeoutModal isVisible={isMisunderstood} onRetry={retry} />
    </>
  )
}

type GuideStep = 'walkBack' | 'askForReady' | 'listen'

function Round(props: { firstStep: GuideStep; onReady(): void; onMisunderstood(): void }) {
  // Read at mount only: a later change of `firstStep` takes effect in the next round.
  const [step, setStep] = useState(props.firstStep)
  const [attempt, setAttempt] = useState(1)
  useEndsTest()

  // Misses one to four raise the attempt, and the fifth gives up.
  function hear(isReady: boolean) {
    if (isReady) props.onReady()
    else if (attempt === ATTEMPTS) props.onMisunderstood()
    else setAttempt(attempt + 1)
  }
  if (step === 'walkBack') return <ManualDistanceInstructions onComplete={() => setStep('askForReady')} />
  if (step === 'askForReady') return <AskForReady onComplete={() => setStep('listen')} />
  // The changed key remounts the listener, which makes it record afresh.
  return <ListenForReady key={attempt} onHeard={hear} />
}

function AskForReady({ onComplete }: { onComplete(): void }) {
  useSoundAutoplay({ onComplete, sound: 'manualKeywordDetectionSound' })
  return null
}
