/*
 * Turns what the member does into turns of the assistant: sending a text, rating an answer,
 * choosing a channel, asking anew. The contact's step decides whether a text is a question or a
 * complaint. A message that needs work is stored as pending before that work begins, and moveTo
 * clears the mark, so resume can find what an ended app left undone.
 */
import type { FollowupChannelType } from '@/api-sdk/fr/help/automatedAnswers'
import type { NamedFile } from '@/platform/files'
import { Logger } from '@/foundation/logger'
import { answer, failAnswer } from './answering'
import { ContactStep, currentContact, INPUT_FROM_KEYBOARD_STORAGE_KEY } from './contact'
import { escalate, followUp, tellSupport } from './followUp'
import { countWords, getRound, isMessageLongEnough, MAX_FILE_UPLOAD } from './messages'
import { say, takeTurn, updateRecord, type Services, type Turn } from './turn'

/** What the member writes is a question, or what the last answer lacked. */
export const sendMessage = (services: Services, text: string, files: NamedFile[] = []) =>
  takeTurn(services, async (turn) => {
    const { contact } = turn
    const { step, messages } = contact.state
    // Typed below the last answer, it is a new question.
    if (step === ContactStep.WriteMessageOrSelectSatisfaction) contact.takeNextParams()
    const isMemberMessage = step !== ContactStep.WriteUnsatisfiedMessage
    // Counted before the new message is appended, so these are the earlier ones.
    const { numMemberMessages, numMemberMessagesSent, uploadedFiles } = getRound(messages)
    // Length matters only until the round has a question; later replies and complaints may be
    // short.
    const isTooShort = isMemberMessage && !numMemberMessages && !isMessageLongEnough(text)
    // They came with a question that was too short, and go with the whole one.
    const waitingFiles = numMemberMessagesSent ? [] : uploadedFiles

    // A question that is too short isn't pending: it waits for the member, so resume must not pass
    // it to support.
    contact.appendMessage({
      text,
      files,
      isFromMember: true,
      isMemberMessage,
      isUnsatisfiedMemberMessage: !isMemberMessage,
      isPending: !isTooShort,
    })
    // Beyond MAX_FILE_UPLOAD the oldest files are dropped, since slice counts from the end and the
    // new ones come last.
    if (isTooShort) await askForMore(turn, text)
    else if (isMemberMessage) await answer(turn, text, [...waitingFiles, ...files].slice(-MAX_FILE_UPLOAD))
    else await takeComplaint(turn, text)
  })

async function askForMore(turn: Turn, text: string) {
  const { contact } = turn
  Logger.info('automated answer in-app: handleMessageSubmit min word message', {
    currentStep: contact.state.step,
    words: countWords(text),
  })
  await say(turn, 'greeting', { isGreeting: true })
  await say(turn, 'tellMeMore')
  // The member only has to complete it.
  contact.store(INPUT_FROM_KEYBOARD_STORAGE_KEY, text)
}

async function takeComplaint(turn: Turn, text: string) {
  const { contact } = turn
  Logger.info('automated answer in-app: unsatisfied message generate Intercom conversation', {
    currentStep: contact.state.step,
    aiAssistantContactId: contact.id,
    words: countWords(text),
  })
  // Not awaited, so the thanks don't wait for the server.
  void updateRecord(turn, { isMemberSatisfied: false, unsatisfiedMemberMessage: text })
  await say(turn, 'thanks')
  await escalate(turn)
}

export const rateAnswer = (services: Services, isMemberSatisfied: boolean) =>
  takeTurn(services, async (turn) => {
    void updateRecord(turn, { isMemberSatisfied })
    if (isMemberSatisfied) {
      tellSupport(turn)
      turn.contact.moveTo(ContactStep.SelectEndOrRestart)
      await say(turn, 'gladToHelp')
    } else {
      // From this step on, sendMessage takes the next text as a complaint, not as a question.
      turn.contact.moveTo(ContactStep.WriteUnsatisfiedMessage)
      await say(turn, 'sorry')
      await say(turn, 'whatIsMissing')
    }
  })

export const chooseChannel = (services: Services, channel: FollowupChannelType) =>
  takeTurn(services, (turn) => followUp(turn, channel))

export const restart = (services: Services) =>
  takeTurn(services, async (turn) => {
    turn.contact.startNewConversationRound()
    await say(turn, 'whatIsYourQuestion')
  })

/** When the app was ended before the assistant had dealt with a message, support takes it. */
export function resume(services: Services) {
  // The pending mark outlives a restart, while restore drops the loading placeholder. An
  // interrupted question ends as a failed answer does; a complaint goes straight to escalate.
  const pending = currentContact().state.messages.find(({ isPending }) => isPending)
  if (pending) void takeTurn(services, pending.isMemberMessage ? failAnswer : escalate)
}
