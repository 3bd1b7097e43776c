import type { AcuityOptotypeDirectionEnum } from '@/api-sdk/fr/eyecare'
import { rotateOptotype } from './directions'

/** One E to read. */
export interface Attempt {
  /** 1 is the largest. */
  size: number
  /** Within the size, from 1. */
  attemptCount: number
  direction: AcuityOptotypeDirectionEnum
}

const SMALLEST_SIZE = 3
/** So many equal answers decide a size: it takes three to five attempts. */
const DECIDING_ANSWERS = 3

export const firstAttempt = (): Attempt => ({ size: 1, attemptCount: 1, direction: rotateOptotype() })

/** Until then the next E needn't wait for the server. */
export const mayDecide = ({ attemptCount }: Attempt) => attemptCount >= DECIDING_ANSWERS

/** The next E, or whether the eye has passed. `answers` are those of the attempt's size. */
export function afterAttempt(attempt: Attempt, answers: readonly boolean[]): Attempt | boolean {
  const { size, attemptCount } = attempt
  const passed = answers.filter(Boolean).length
  if (answers.length - passed >= DECIDING_ANSWERS) return false

  const direction = rotateOptotype(attempt.direction)
  if (passed < DECIDING_ANSWERS) return { size, attemptCount: attemptCount + 1, direction }
  return size === SMALLEST_SIZE || { size: size + 1, attemptCount: 1, direction }
}
