import type { Translate } from '@/foundation/texts'

const NUMBERS = [
  1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 24, 25,
] as const

type Key = `walkingChallenge:brisk.mainScreen.motivational.text${(typeof NUMBERS)[number]}`

/** A few words on the way, another each time. */
export const getMotivationalText = (t: Translate<Key>) =>
  t(
    `walkingChallenge:brisk.mainScreen.motivational.text${NUMBERS[Math.floor(Math.random() * NUMBERS.length)] ?? 1}`,
  )
