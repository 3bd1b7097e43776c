import type { Eye, SnellenTest } from '@/api-sdk/fr/eyecare'

/** One row to read. */
export interface LettersAttempt {
  letters: string
  /** 1 is the largest. */
  size: number
  /** Attempts already made at this size. */
  sizeAttemptCount: number
  /** From 1, over all sizes. */
  attemptCount: number
}

const SMALLEST_SIZE = 3
export const ROWS_PER_SIZE = 3

/** Each eye has rows of its own, or the second would read what the first has seen. */
export function rowOf({ sizes }: SnellenTest, eye: Eye, { size, sizeAttemptCount }: Partial<LettersAttempt>) {
  const rows = sizes.find((one) => one.size === size)?.rows ?? []
  return rows[(eye === 'left' ? 0 : ROWS_PER_SIZE) + (sizeAttemptCount ?? 0)]
}

export const firstRow = { size: 1, sizeAttemptCount: 0, attemptCount: 1 }

/** The next row, or whether the eye has passed: one right row is enough for a size, and three wrong ones end it. */
export function afterRow(attempt: Omit<LettersAttempt, 'letters'>, isRight: boolean) {
  const { size, sizeAttemptCount } = attempt
  const attemptCount = attempt.attemptCount + 1
  if (isRight) return size === SMALLEST_SIZE || { size: size + 1, sizeAttemptCount: 0, attemptCount }
  return (
    sizeAttemptCount + 1 < ROWS_PER_SIZE && { size, sizeAttemptCount: sizeAttemptCount + 1, attemptCount }
  )
}
