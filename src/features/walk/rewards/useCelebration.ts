import { useRef, useState } from 'react'
import { useOnceSeen } from './useOnceSeen'

const START_MS = 300
const BACK_BUTTON_MS = 1000

interface Celebration {
  /** Once it plays, in milliseconds. */
  duration: number
  onComplete(): void
  /** The member ends it by a button, and not the clock. */
  hasButton: boolean
}

/** Waits a moment, plays and ends once. Only then, and a little later, the way back shows. */
export function useCelebration({ duration, onComplete, hasButton }: Celebration) {
  const [isPlaying, setIsPlaying] = useState(false)
  const [hasEnded, setHasEnded] = useState(false)
  const [isBackShown, setIsBackShown] = useState(false)
  const isFinished = useRef(false)

  function finish() {
    if (isFinished.current) return
    isFinished.current = true
    setHasEnded(true)
    onComplete()
  }

  useOnceSeen(START_MS, () => setIsPlaying(true))
  useOnceSeen(hasButton ? null : START_MS + duration, finish)
  useOnceSeen(hasEnded ? BACK_BUTTON_MS : null, () => setIsBackShown(true))
  return { isPlaying, isBackShown, finish }
}
