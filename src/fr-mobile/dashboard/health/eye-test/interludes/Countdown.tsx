import { useEffect, useEffectEvent, useState } from 'react'
import { useT } from '../../../../typed'
import { useSoundAutoplay } from '../sounds/useSoundAutoplay'
import { Interlude } from './Interlude'
import { LargeWords } from './LargeWords'

/** Says that the test begins, then counts from three. */
export function Countdown({ onComplete }: { onComplete(): void }) {
  const t = useT()
  const [isCounting, setIsCounting] = useState(false)
  const [count, setCount] = useState(3)
  const complete = useEffectEvent(onComplete)
  useSoundAutoplay({ onComplete: () => setIsCounting(true), sound: 'startingTestSound' })

  useEffect(() => {
    if (!isCounting || count === 0) return
    const timer = setTimeout(() => {
      setCount(count - 1)
      if (count === 1) complete()
    }, 1000)
    return () => clearTimeout(timer)
  }, [isCounting, count])

  const words = isCounting ? String(count || '') : t('eyecare:testFlow.weAreAboutToStart')
  return (
    <Interlude words={words} backgroundColor={isCounting ? 'action' : 'white'}>
      <LargeWords size={isCounting ? 222 : 56} color={isCounting ? 'white' : 'black'} align="center">
        {words}
      </LargeWords>
    </Interlude>
  )
}
