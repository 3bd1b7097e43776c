import { useSyncExternalStore } from 'react'
import type { FollowupChannelType } from '@/api-sdk/fr/help/automatedAnswers'
import { Logger } from '@/foundation/logger'
import { onSignOut } from '@/foundation/signOut'
import { storage } from '@/foundation/storage'
import { useStoredString } from '@/foundation/stored'
import { removeCopiesOf } from '@/shared/common-mobile/papers/sending/copies'
import type { CareContext } from '../../support-chat/careContext'
import type { AutomatedAnswerMessage } from './messages'

/** What the member can do next. */
export const ContactStep = {
  WriteMessage: 'WriteMessage',
  WriteMessageOrSelectSatisfaction: 'WriteMessageOrSelectSatisfaction',
  SelectSatisfaction: 'SelectSatisfaction',
  WriteUnsatisfiedMessage: 'WriteUnsatisfiedMessage',
  SelectFollowupChannel: 'SelectFollowupChannel',
  SelectEndOrRestart: 'SelectEndOrRestart',
} as const
export type ContactStep = (typeof ContactStep)[keyof typeof ContactStep]

/** Where a contact begins. */
export interface AutomatedAnswerScreenParams {
  /** A short code that the server knows, such as "coverage_table". */
  entryPoint: string
  entryPointContext?: { title?: string }
  /** How support may go on with the question. */
  followupChannels?: FollowupChannelType[] | null
  /** The page that support is told of. */
  careConversationContextPage?: string
  healthGuaranteeTitle?: string | null
  /** The claim, document or article that the question is about. Support is told of it too. */
  subject?: CareContext
}

const CONVERSATION_STORAGE_KEY = 'AUTOMATED_ANSWER_CONVERSATION'
const CURRENT_STEP_STORAGE_KEY = 'AUTOMATED_ANSWER_CURRENT_STEP'
const SCREEN_PARAMS_STORAGE_KEY = 'AUTOMATED_ANSWER_SCREEN_PARAMS'
export const AI_ASSISTANT_CONTACT_ID_STORAGE_KEY = 'AUTOMATED_ANSWER_AI_ASSISTANT_CONTACT_ID'
export const SYNC_CONVERSATION_ID_STORAGE_KEY = 'AUTOMATED_ANSWER_SYNC_CONVERSATION_ID'
/** What is being typed. */
export const INPUT_FROM_KEYBOARD_STORAGE_KEY = 'AUTOMATED_ANSWER_INPUT_FROM_KEYBOARD'

/** The copies of what the member attaches. */
export const ATTACHMENT_PREFIX = 'assistant_'

interface State {
  /** Oldest first. */
  messages: readonly AutomatedAnswerMessage[]
  step: ContactStep
  /** The assistant is at work, and the member waits. */
  isBusy: boolean
}

const listeners = new Set<() => void>()
const notify = () => listeners.forEach((listener) => listener())

/**
 * One contact with the assistant. It goes on while its screen is closed, and is on the disk at each moment. Once another
 * contact has begun or the member has signed out, it changes nothing any more.
 */
export class Contact {
  private readonly ending = new AbortController()
  readonly signal = this.ending.signal
  /** The page from which the member has come back. Only their next question is about that one. */
  nextParams?: AutomatedAnswerScreenParams

  constructor(public state: State = { messages: [], step: ContactStep.WriteMessage, isBusy: false }) {}

  close() {
    this.ending.abort()
  }

  /** What the server calls it, once it has answered. */
  get id() {
    return this.signal.aborted ? null : storage.getString(AI_ASSISTANT_CONTACT_ID_STORAGE_KEY)
  }

  /** Another question may have got an id of its own since. */
  forgetId(id: string) {
    if (this.id === id) storage.remove(AI_ASSISTANT_CONTACT_ID_STORAGE_KEY)
  }

  get params(): AutomatedAnswerScreenParams {
    return storage.getObject(SCREEN_PARAMS_STORAGE_KEY) ?? { entryPoint: 'help_center' }
  }

  store(key: string, value: string) {
    if (!this.signal.aborted) storage.setString(key, value)
  }

  change(part: Partial<State>) {
    if (this.signal.aborted) return
    this.state = { ...this.state, ...part }
    if (part.messages) storage.setObject(CONVERSATION_STORAGE_KEY, part.messages)
    if (part.step) storage.setString(CURRENT_STEP_STORAGE_KEY, part.step)
    notify()
  }

  private get last() {
    return this.state.messages.at(-1)
  }

  appendMessage(message: AutomatedAnswerMessage) {
    const earlier = this.last?.isLoading ? this.state.messages.slice(0, -1) : this.state.messages
    this.change({ messages: [...earlier, { ...message, isLastRound: true }] })
  }

  appendTokenToLastMessage(token: string) {
    if (!this.last) return
    const { isLoading: _isLoading, ...last } = this.last
    this.change({ messages: [...this.state.messages.slice(0, -1), { ...last, text: last.text + token }] })
  }

  /** The member's own words always stay. */
  removeLastBotMessage() {
    if (this.last && !this.last.isFromMember) this.change({ messages: this.state.messages.slice(0, -1) })
  }

  removePlaceholder() {
    if (this.last?.isLoading) this.removeLastBotMessage()
  }

  /** What the member has written is dealt with, and it is their turn again. */
  moveTo(step: ContactStep) {
    const messages = this.state.messages.map((message) =>
      message.isPending ? { ...message, isPending: false } : message,
    )
    this.change({ step, messages })
  }

  /** What is asked next is about the page from which the member has come back. */
  takeNextParams() {
    if (this.nextParams && !this.signal.aborted) storage.setObject(SCREEN_PARAMS_STORAGE_KEY, this.nextParams)
  }

  /** Support may have the former question already. It gets the next one as a contact of its own. */
  startNewConversationRound() {
    if (this.signal.aborted) return
    storage.remove(AI_ASSISTANT_CONTACT_ID_STORAGE_KEY)
    this.takeNextParams()
    const messages = this.state.messages.map((message) => ({ ...message, isLastRound: false }))
    this.change({ step: ContactStep.WriteMessage, messages })
  }
}

/** As the last run of the app has left it. What it was waiting for will never come. */
function restore() {
  const messages = storage.getObject<AutomatedAnswerMessage[]>(CONVERSATION_STORAGE_KEY)
  const step = storage.getString(CURRENT_STEP_STORAGE_KEY)
  return new Contact({
    messages: Array.isArray(messages) ? messages.filter(({ isLoading }) => !isLoading) : [],
    step: Object.values(ContactStep).find((known) => known === step) ?? ContactStep.WriteMessage,
    isBusy: false,
  })
}

let contact: Contact | undefined
export const currentContact = () => (contact ??= restore())

function replaceContact() {
  contact?.close()
  contact = new Contact()
  notify()
}

// The stored part is deleted with everything else. The files would stay beside papers that wait for their owner.
onSignOut(() => {
  replaceContact()
  return removeCopiesOf(ATTACHMENT_PREFIX)
})

/** Forgets the former contact, its answer under way and its files. Open "AutomatedAnswersScreen" afterwards. */
export function startNewContact(params: AutomatedAnswerScreenParams) {
  Logger.info('automated answer in-app: starting AI Assistant contact from scratch')
  for (const key of [
    AI_ASSISTANT_CONTACT_ID_STORAGE_KEY,
    SYNC_CONVERSATION_ID_STORAGE_KEY,
    CONVERSATION_STORAGE_KEY,
    CURRENT_STEP_STORAGE_KEY,
  ])
    storage.remove(key)
  storage.setObject(SCREEN_PARAMS_STORAGE_KEY, params)
  replaceContact()
  void removeCopiesOf(ATTACHMENT_PREFIX)
}

/** A question is on its way, or has failed and waits for a way to reach support. */
export const isUnsettled = ({ messages, step }: State) =>
  step === ContactStep.SelectFollowupChannel || messages.some(({ isPending }) => isPending)

/** The contact under way goes on from another page. */
export function continueContact(params: AutomatedAnswerScreenParams) {
  Logger.info('automated answer in-app: resuming AI Assistant contact')
  currentContact().nextParams = params
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Choose no more than you draw: an answer changes the messages many times a second. */
export const useContact = <Part>(choose: (state: State) => Part) =>
  useSyncExternalStore(subscribe, () => choose(currentContact().state))

/** What the server calls the contact under way. */
export const useContactId = () => useStoredString(AI_ASSISTANT_CONTACT_ID_STORAGE_KEY)[0]
