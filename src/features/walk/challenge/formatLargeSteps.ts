import type { Translate } from '@/foundation/texts'

type Key = `walkingChallenge:common.${'millions' | 'billions'}Steps_${'one' | 'other'}`

const [THOUSAND, MILLION, BILLION] = [1000, 1_000_000, 1_000_000_000]

/** Long numbers are rounded down: "12 000" for 12 345. */
export function formatLargeSteps(steps: number, t: Translate<Key>) {
  if (steps < THOUSAND) return String(steps)
  if (steps < MILLION) return `${Math.floor(steps / THOUSAND)}\u00a0000`
  if (steps < BILLION) {
    const millions = Math.floor(steps / MILLION)
    return t('walkingChallenge:common.millionsSteps', { millions, count: millions })
  }
  const billions = Math.floor(steps / BILLION)
  return t('walkingChallenge:common.billionsSteps', { billions, count: billions })
}
