import { isRecord } from '@/api-sdk/core/caseConversion'
import { Logger } from '@/foundation/logger'
import type { AIExerciseSummaryItem } from './AIExerciseConversation'

const END_MARKER = '---'

const isItem = (item: unknown): item is AIExerciseSummaryItem =>
  isRecord(item) && typeof item.category === 'string' && typeof item.summary === 'string'

/** The report, which the assistant writes as JSON with or without words around it. */
function parseConversationSummary(text: string) {
  try {
    const [list] = /\[[^]*\]/.exec(text) ?? []
    if (!list) throw new Error('No array brackets found in summary')
    const items = (JSON.parse(list) as unknown[]).filter(isItem)
    if (!items.length) throw new Error('No valid summary items')
    return items.map(({ category, summary }) => ({ category, summary }))
  } catch (error) {
    // Never the message: a parser's may quote what the member has confided.
    Logger.error('🤖 AI exercise: Error parsing summary', { error: (error as Error).name })
    return undefined
  }
}

/** The assistant ends the exercise by a marker after its last words, and the report behind it. */
export function detectEndOfConversationAndSummary(text: string) {
  const end = text.indexOf(END_MARKER)
  if (end < 0) return { message: text, completed: false }
  return {
    message: text.slice(0, end),
    completed: true,
    summary: parseConversationSummary(text.slice(end + END_MARKER.length)),
  }
}
