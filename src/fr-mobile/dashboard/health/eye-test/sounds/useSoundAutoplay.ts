import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useIsAway } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { getAcuitySounds, type AcuitySound } from './instructions'

/** Long enough to read what the member would have heard. */
const PAUSE_AFTER_FAILURE_MS = 2000

/**
 * Speaks one instruction when its step shows, then calls `onComplete` once. A sound that can't be played holds nobody
 * up. Once the step is left, nothing sounds and nothing is completed. While the app is locked or out of sight it is
 * silent, and then begins again.
 */
export function useSoundAutoplay({ onComplete, sound }: { onComplete?(): void; sound: AcuitySound }) {
  const [spoken] = useState(sound)
  const isAway = useIsAway()
  const isDone = useRef(false)
  const complete = useEffectEvent(() => {
    isDone.current = true
    onComplete?.()
  })

  useEffect(() => {
    if (isAway || isDone.current) return
    const instruction = getAcuitySounds()[spoken]
    let timer: ReturnType<typeof setTimeout> | undefined
    const stop = instruction.play((error) => {
      if (!error) return complete()
      Logger.error('Failed to play sound', { soundKey: instruction.soundKey, error })
      timer = setTimeout(complete, PAUSE_AFTER_FAILURE_MS)
    })
    return () => {
      stop()
      clearTimeout(timer)
    }
  }, [spoken, isAway])
}
