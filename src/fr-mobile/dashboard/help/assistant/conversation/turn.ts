import type { Api, Id } from '@/api-sdk/core'
import type { AutomatedAnswer, AutomatedAnswerFeedback } from '@/api-sdk/fr/help/automatedAnswers'
import type { NamedFile } from '@/platform/files'
import { delay } from '@/foundation/delay'
import { Logger } from '@/foundation/logger'
import { translator } from '@/foundation/texts'
import type { FrTextKey } from '../../../../typed'
import type { CareContext } from '../../support-chat/careContext'
import { currentContact, type Contact } from './contact'
import type { AutomatedAnswerMessage } from './messages'

/** What support gets. */
export interface HandOver {
  message: string
  files: NamedFile[]
  careContext: CareContext
}

/** What the assistant needs of the app. It outlasts the screen that gives it. */
export interface Services {
  userId: Id | null
  firstName?: string | null
  /** Where support answers. */
  email?: string | null
  api: Api
  loadRecord(id: string): Promise<AutomatedAnswer>
  updateRecord(feedback: AutomatedAnswerFeedback): Promise<AutomatedAnswer>
  /** Like the chat, it brings support the same question once, however often the answer is lost. */
  sendEmail(question: HandOver): Promise<unknown>
  /** Gives the conversation's id. */
  openChat(question: HandOver): Promise<string | null | undefined>
  loadPhoneWays(): Promise<{ hasHotline: boolean; canBeCalled: boolean }>
}

/** All that follows one act of the member. */
export interface Turn {
  contact: Contact
  services: Services
}

/** One at a time: a second press finds the first at work. */
export async function takeTurn(services: Services, work: (turn: Turn) => Promise<unknown>) {
  const contact = currentContact()
  if (contact.state.isBusy) return
  contact.change({ isBusy: true })
  try {
    await work({ contact, services })
  } catch (error) {
    Logger.error('automated answer in-app: a turn broke off', { error })
  }
  contact.change({ isBusy: false })
}

const MESSAGE_DELAY_MS = 800
export const t = translator<FrTextKey>()

type LineIn<Key> = Key extends `app:automatedAnswer.bot.${infer Line}` ? Line : never
type BotLine = LineIn<FrTextKey>

export function lineOf(
  line: BotLine,
  { firstName, email }: Services,
  more?: Partial<AutomatedAnswerMessage>,
) {
  // The texts have no blank before these two, which may be missing.
  const text = t(`app:automatedAnswer.bot.${line}`, {
    userName: firstName ? ` ${firstName}` : '',
    address: email ? ` (${email})` : '',
  })
  return { text, isFromMember: false, ...more }
}

/** The assistant seems to write one line after the other. */
export async function say(
  { contact, services }: Turn,
  line: BotLine,
  more?: Partial<AutomatedAnswerMessage>,
) {
  await delay(MESSAGE_DELAY_MS)
  contact.appendMessage(lineOf(line, services, more))
}

export const wait = ({ contact }: Turn) =>
  contact.appendMessage({ text: '', isLoading: true, isFromMember: false })

/** Tells the server how the answer was. It must never hold the member up, so a failure is only logged. */
export async function updateRecord(
  { contact, services }: Turn,
  feedback: Omit<AutomatedAnswerFeedback, 'id'>,
): Promise<AutomatedAnswer | undefined> {
  const { id } = contact
  if (!id) return undefined
  return services.updateRecord({ id, ...feedback }).catch(() => undefined)
}
