import { createContext, use } from 'react'
import type { Answers } from './steps'

export const AnswersContext = createContext<[Answers, (answers: Answers) => void] | null>(null)

export function useAnswers() {
  const flow = use(AnswersContext)
  if (!flow) throw new Error('useAnswers() belongs in a step of "AddDependent"')
  return flow
}
