/*
 * Reads the stored answers of a written exercise back into a list, each with its question's id,
 * sorted by step.
 */
import { fitShape } from '@/api-sdk/core/shape'
import type { HealthExerciseState } from '../../state/HealthProgramState'
import type { WrittenExerciseAnswer } from './steps'

const shape = { '*': { question: 'string', answer: 'string' } } as const

/** In the order of the steps. An older app didn't note them. */
export function readStoredAnswers(stored: HealthExerciseState['metaData'] | undefined) {
  const read = fitShape<Record<string, Omit<WrittenExerciseAnswer, 'step'> & { step?: number }>>(
    stored,
    shape,
  )
  // A value that doesn't fit the shape counts as having no answers.
  const answers = read.fits ? Object.entries(read.value) : []
  return answers
    .map(([id, answer]) => ({ id, ...answer }))
    .sort((one, other) => (one.step ?? 0) - (other.step ?? 0))
}
