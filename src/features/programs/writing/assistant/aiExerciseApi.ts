import { convertObjectKeysToCamelCase, convertObjectKeysToSnakeCase } from '@/api-sdk/core'
import { decodeAnswer } from '@/api-sdk/core/http/executeHttpRequest'
import { transport } from '@/api-sdk/core/http/transport'
import { localOrigin, setting } from '@/platform/settings'
import type { AIExerciseConversation } from './AIExerciseConversation'

/** The members' exercises always talk to the production service. Without settings the local server plays it. */
const config = {
  baseUrl: setting('AI_EXERCISE_URL', { env: 'prod' }) ?? `${localOrigin}/outside/exercise-assistant`,
  authToken: setting('AI_EXERCISE_TOKEN', { env: 'prod' }) ?? 'local',
}

/** Longer than the assistant needs for any reply, which may take minutes. */
const PATIENCE_MS = 300_000

async function query(path: string, body: object, signal: AbortSignal) {
  const request = {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${config.authToken}` },
    body: JSON.stringify(convertObjectKeysToSnakeCase(body)),
    signal,
    patience: PATIENCE_MS,
  }
  const answer = await transport(config.baseUrl + path, request, decodeAnswer)
  return convertObjectKeysToCamelCase<{ content?: unknown }>(answer)
}

/** Sends the conversation so far with the member's new message, and gives the assistant's reply. */
export async function askAssistant(
  { exerciseType, debugPrompt, memberContext, messages }: AIExerciseConversation,
  message: { id: string; message: string },
  signal: AbortSignal,
) {
  const history = [...messages, { ...message, sentByUser: true }]
  const request = {
    exerciseId: exerciseType,
    debugPrompt: debugPrompt || null,
    memberContext,
    messages: history.map(({ id, message: content, sentByUser }) => ({
      id,
      content,
      role: sentByUser ? 'user' : 'assistant',
    })),
  }
  const { content } = await query('/mental_health_program/response', request, signal)
  if (typeof content !== 'string') throw new Error('The assistant gave no reply')
  return content
}
