import { neededContext } from '@/foundation/neededContext'
import type { Answers } from './steps'

export const [AnswersContext, useAnswers] = neededContext<[Answers, (answers: Answers) => void]>(
  'useAnswers() belongs in a step of "AddDependent"',
)
