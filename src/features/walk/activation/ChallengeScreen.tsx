import { useState } from 'react'
import { useJoining } from '../joining/context'
import { CountdownXP } from './CountdownXP'
import { getChallengeDates } from './firstChallenge'
import { ProgressXP } from './ProgressXP'

/** Counts down, then counts steps. Whoever went back meanwhile finds the same challenge again. */
export default function ChallengeScreen() {
  const { goOn, firstChallenge, setFirstChallenge } = useJoining()
  // Its own copy: a page that is leaving still shows the challenge that was cancelled.
  const [dates, setDates] = useState(firstChallenge)

  function begin() {
    const begun = getChallengeDates()
    setDates(begun)
    setFirstChallenge(begun)
  }
  function cancel() {
    setFirstChallenge(undefined)
    goOn('WalkActivationChallengeScreen', 'cancel')
  }
  if (!dates) return <CountdownXP onCancel={cancel} onCountdownComplete={begin} />
  return (
    <ProgressXP dates={dates} onCancel={cancel} onComplete={() => goOn('WalkActivationChallengeScreen')} />
  )
}
