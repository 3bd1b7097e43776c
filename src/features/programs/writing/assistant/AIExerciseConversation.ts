import { fitShape } from '@/api-sdk/core/shape'
import type { HealthExerciseState } from '../../state/HealthProgramState'

export interface AIExerciseMessage {
  id: string
  /** One line, when it is the assistant's. */
  message: string
  sentByUser: boolean
  /** ISO time. */
  sentAt: string
}

export interface AIExerciseSummaryItem {
  category: string
  summary: string
}

export interface AIExerciseMemberContext {
  firstName: string
  sex: 'F' | 'M' | null
  /** In whole years. */
  age: number | null
  dependents: never[]
}

export interface AIExerciseConversation {
  id: string
  /** Names the exercise to the assistant's service. */
  exerciseType: number
  debugPrompt?: string | null
  memberContext: AIExerciseMemberContext
  /** Oldest first. */
  messages: readonly AIExerciseMessage[]
  completed: boolean
  /** Missing when the assistant's report couldn't be read. */
  summary?: AIExerciseSummaryItem[]
}

/** What the pages of a finished exercise show. */
export type FinishedConversation = Pick<AIExerciseConversation, 'messages' | 'summary'>

const shape = {
  messages: [{ id: 'string', message: 'string', sentByUser: 'boolean' }],
  'summary?': [{ category: 'string', summary: 'string' }],
} as const

/** Nothing for an exercise that was done without the assistant, or on another phone. */
export function readStoredConversation(stored: HealthExerciseState['metaData'] | undefined) {
  const read = fitShape<FinishedConversation>(stored, shape)
  return read.fits ? read.value : undefined
}
