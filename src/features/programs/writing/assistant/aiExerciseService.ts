import { useSyncExternalStore } from 'react'
import { delay } from '@/foundation/delay'
import { Logger } from '@/foundation/logger'
import { observable } from '@/foundation/observable'
import { onSignOut } from '@/foundation/signOut'
import { askAssistant } from './aiExerciseApi'
import type { AIExerciseConversation, AIExerciseMemberContext } from './AIExerciseConversation'
import { detectEndOfConversationAndSummary } from './summary'

interface State {
  activeConversation: AIExerciseConversation | undefined
  /** A reply is awaited, or appears line by line. */
  isTyping: boolean
  /** The last message got no reply. It stays in the conversation, and the member can write again. */
  isUnanswered: boolean
}

/** The assistant seems to write one line after the other. */
const LINE_MS = 2000

const idle: State = { activeConversation: undefined, isTyping: false, isUnanswered: false }
const state = observable(idle)
/** Ends with the conversation. What still waits for it then changes nothing any more. */
let ending = new AbortController()

const change = (part: Partial<State>) => state.set({ ...state.get(), ...part })

/** Choose no more than you draw. */
export const useAIExercise = <Part>(choose: (state: State) => Part) =>
  useSyncExternalStore(state.subscribe, () => choose(state.get()))

function changeConversation(part: Partial<AIExerciseConversation>) {
  const { activeConversation } = state.get()
  if (activeConversation) change({ activeConversation: { ...activeConversation, ...part } })
}

function append(message: string, sentByUser: boolean, id: string = crypto.randomUUID()) {
  const messages = state.get().activeConversation?.messages ?? []
  const sentAt = new Date().toISOString()
  changeConversation({ messages: [...messages, { id, message, sentByUser, sentAt }] })
}

/** Shows what the assistant says, once it is there. */
async function waitForMessage(reply: Promise<string>) {
  const { signal } = ending
  change({ isTyping: true, isUnanswered: false })
  try {
    const { message, ...end } = detectEndOfConversationAndSummary(await reply)
    const lines = message.split('\n').flatMap((line) => line.trim() || [])
    if (!lines.length && !end.completed) throw new Error('The assistant said nothing')
    for (const [index, line] of lines.entries()) {
      if (index) await delay(LINE_MS)
      if (signal.aborted) return
      append(line, false)
    }
    if (signal.aborted) return
    changeConversation(end)
    change({ isTyping: false })
  } catch (error) {
    if (signal.aborted) return
    Logger.error('🤖 AI exercise: Error sending message', { error: (error as Error).name })
    change({ isTyping: false, isUnanswered: true })
  }
}

/** Drops the conversation. Only a finished exercise is stored. */
export function stopExercise() {
  ending.abort()
  ending = new AbortController()
  change(idle)
}
onSignOut(stopExercise)

interface Exercise extends Pick<AIExerciseConversation, 'debugPrompt'> {
  type: number
  initialMessage: string
}

/** The opening words are the app's own, but the assistant gets them as its first lines. */
export function startExercise(
  { type, debugPrompt, initialMessage }: Exercise,
  memberContext: AIExerciseMemberContext,
) {
  stopExercise()
  const id = crypto.randomUUID()
  change({
    activeConversation: {
      id,
      exerciseType: type,
      debugPrompt,
      memberContext,
      messages: [],
      completed: false,
    },
  })
  void waitForMessage(delay(LINE_MS).then(() => initialMessage))
}

/** Tells whether the message was taken: one at a time, and only while the assistant listens. */
export function sendMessage(message: string) {
  const { activeConversation, isTyping } = state.get()
  if (!activeConversation || isTyping || activeConversation.completed) return false
  const id = crypto.randomUUID()
  const reply = askAssistant(activeConversation, { id, message }, ending.signal)
  append(message, true, id)
  void waitForMessage(reply)
  return true
}
