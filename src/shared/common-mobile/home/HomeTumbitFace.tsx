import { useState } from 'react'
import { Box, Plimsy, type BoxProps, type Expression } from '@/design-system'
import { useInterval } from '@/foundation/hooks'

const DAY: Expression[] = [
  'cool',
  'glasses',
  'serious',
  'happy',
  'laughing',
  'love',
  'pleased',
  'smack',
  'winking',
]
const NIGHT: Expression[] = ['sleepy', 'zen']
const MINUTE = 60_000

function pickFace() {
  const hour = new Date().getHours()
  const choice = hour >= 6 && hour <= 20 ? DAY : NIGHT
  return { expression: choice[Math.floor(Math.random() * choice.length)], pickedAt: Date.now() }
}

/** The character in the bar of a home screen. It changes every quarter of an hour, and sleeps at night. */
export function HomeTumbitFace({ style }: Pick<BoxProps, 'style'>) {
  const [{ expression, pickedAt }, setFace] = useState(pickFace)
  // By the clock and not by counting ticks: timers stop while the phone sleeps.
  useInterval(() => {
    if (Date.now() - pickedAt >= 15 * MINUTE) setFace(pickFace())
  }, MINUTE)

  return (
    <Box sx={{ backgroundColor: 'white' }} style={style}>
      <Plimsy expression={expression} size="$px40" />
    </Box>
  )
}
