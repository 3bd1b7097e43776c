/*
 * Completes the step once two things hold together: three seconds have passed since it appeared,
 * and the distance is above the limit.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { BaseText, isSmallScreen } from '@/design-system'
import { useT } from '../../../../../typed'

const SETTLE_MS = 3000
/** Any closer, the member still holds the phone. */
const HELD_MM = 250

/** `distance` is unknown until a face was seen. */
export function PutDownDevice({ distance = 0, onComplete }: { distance?: number; onComplete(): void }) {
  const t = useT()
  const [hasSettled, setHasSettled] = useState(false)
  const complete = useEffectEvent(onComplete)
  useEffect(() => {
    const timer = setTimeout(() => setHasSettled(true), SETTLE_MS)
    return () => clearTimeout(timer)
  }, [])

  // A missing distance counts as 0 and keeps the step waiting; exactly 250 does too.
  const isDone = hasSettled && distance > HELD_MM
  // Depends on the combined condition, not on the distance itself, so readings of 300 and then 320
  // complete the step once.
  useEffect(() => {
    if (isDone) complete()
  }, [isDone])
  return (
    <BaseText size={isSmallScreen ? 'size32' : 'size40'} weight="black">
      {t('eyecare:testFlow.setVertically')}
    </BaseText>
  )
}
