import { SessionEndedError, UnconfirmedError } from '@/api-sdk/core'
import { FollowupChannelType } from '@/api-sdk/fr/help/automatedAnswers'
import { delay } from '@/foundation/delay'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { getCareContext } from '../../support-chat/careContext'
import { ContactStep, SYNC_CONVERSATION_ID_STORAGE_KEY, type Contact } from './contact'
import { getRound } from './messages'
import { say, t, wait, type HandOver, type Services, type Turn } from './turn'

export const careContextOf = ({ params, id }: Contact, userId: Services['userId']) => ({
  ...params.subject,
  ...getCareContext({
    page: params.careConversationContextPage,
    userId,
    userRole: 'member',
    automatedAnswerContext: { source: params.entryPoint, aiAssistantContactId: id },
  }),
})

/** The round's questions, and what was missing in the answer. */
export function wordsOf({ state }: Contact) {
  const { fullMemberMessageString, fullUnsatisfiedMemberMessageString } = getRound(state.messages)
  return [fullMemberMessageString, fullUnsatisfiedMemberMessageString].filter(Boolean).join('\n')
}

const ATTEMPTS = 3

/** Gives support the question, once: an attempt whose answer was lost may have arrived all the same. */
async function handOver<Answer>(
  { contact, services }: Turn,
  send: (question: HandOver) => Promise<Answer>,
): Promise<Answer | undefined> {
  const { id } = contact
  const question = {
    message: wordsOf(contact),
    files: getRound(contact.state.messages).uploadedFiles,
    careContext: careContextOf(contact, services.userId),
  }
  for (let attempt = 1; ; attempt++) {
    try {
      // The assistant's record may be gone for good, and its loss must not keep the question from support.
      const record = id ? await services.loadRecord(id).catch(() => undefined) : undefined
      // Nothing of a member who has signed out leaves under the next one's name.
      if (contact.signal.aborted) throw new SessionEndedError()
      return record?.isIntercomConversationCreated ? undefined : await send(question)
    } catch (error) {
      if (attempt === ATTEMPTS || contact.signal.aborted || error instanceof UnconfirmedError) throw error
      await delay(1000 * attempt)
    }
  }
}

/** Promises nothing before support has the question. Without it, the member can choose a channel again. */
async function reachSupport(turn: Turn, reach: () => Promise<void>) {
  const { contact } = turn
  wait(turn)
  try {
    await reach()
    contact.moveTo(ContactStep.SelectEndOrRestart)
  } catch (error) {
    contact.removePlaceholder()
    contact.moveTo(ContactStep.SelectFollowupChannel)
    if (!contact.signal.aborted) tellFailure(error, t('app:automatedAnswer.supportNotReached'))
  }
}

export const followUpByEmail = (turn: Turn) =>
  reachSupport(turn, async () => {
    await handOver(turn, turn.services.sendEmail)
    await say(turn, 'emailFollows')
  })

async function followUpInChat(turn: Turn) {
  await say(turn, 'openingChat')
  await reachSupport(turn, async () => {
    const conversationId = await handOver(turn, turn.services.openChat)
    if (conversationId) turn.contact.store(SYNC_CONVERSATION_ID_STORAGE_KEY, conversationId)
    await say(turn, 'chatIsOpen', { hasChatCTA: true })
  })
}

/** The request itself is made from the button under the second line. */
const followUpByPhone = (turn: Turn) =>
  reachSupport(turn, async () => {
    const { hasHotline, canBeCalled } = await turn.services.loadPhoneWays()
    if (!hasHotline && !canBeCalled) throw new Error('The button would not show')
    await say(turn, hasHotline ? 'callOrBeCalled' : 'beCalled')
    await say(turn, 'callback', { hasCallbackCTA: true })
    await say(turn, 'closeConversation')
  })

export function followUp(turn: Turn, channel: FollowupChannelType) {
  if (channel === FollowupChannelType.Chat) return followUpInChat(turn)
  if (channel === FollowupChannelType.Callback) return followUpByPhone(turn)
  return followUpByEmail(turn)
}

/** A satisfied member isn't told of it, and waits for nothing: a question that support never gets isn't open. */
export function tellSupport(turn: Turn) {
  const { contact, services } = turn
  const { id } = contact
  void handOver(turn, services.sendEmail).catch(() => id && contact.forgetId(id))
}

/** The assistant gives up: support goes on, in the way that the member chooses if there are several. */
export async function escalate(turn: Turn) {
  const { contact, services } = turn
  const { followupChannels } = contact.params
  const { id } = contact
  const record = id ? await services.loadRecord(id).catch(() => undefined) : undefined
  if ((followupChannels?.length ?? 0) > 1 && !record?.isIntercomConversationCreated) {
    contact.moveTo(ContactStep.SelectFollowupChannel)
    await say(turn, 'chooseChannel')
  } else await followUpByEmail(turn)
}
