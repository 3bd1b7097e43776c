import { isRecord } from '@/api-sdk/core/caseConversion'
import {
  streamAutomatedAnswer,
  type AutomatedAnswerStreamPayload as Payload,
  type AutomatedAnswerStreamRequest,
} from '@/api-sdk/fr/help/answerStream'
import type { NamedFile } from '@/platform/files'
import { delay } from '@/foundation/delay'
import { Logger } from '@/foundation/logger'
import type { FrRouteName } from '../../../../typed'
import { AI_ASSISTANT_CONTACT_ID_STORAGE_KEY, ContactStep } from './contact'
import { escalate, followUpByEmail } from './followUp'
import { countWords, getRound } from './messages'
import { lineOf, say, updateRecord, wait, type Turn } from './turn'

/** So long the spinner shows at least, before the answer. */
const THINKING_MS = 1000

/** Where an answer leads. Without a step, support takes over. */
function stepAfter(last: Payload): ContactStep | undefined {
  if (last.setUnsatisfied)
    return last.askForUnsatisfiedMessage ? ContactStep.WriteUnsatisfiedMessage : undefined
  if (!last.isEndOfConversation) return ContactStep.WriteMessage
  return last.isMultiShotEnabled
    ? ContactStep.WriteMessageOrSelectSatisfaction
    : ContactStep.SelectSatisfaction
}

/** They ask for a password or change who is signed in, also by joining another account. */
const signingIn: FrRouteName[] = [
  'Login',
  'LoginAs',
  'PasswordReset',
  'PasswordResetRequest',
  'EmployeeOnboarding',
  'EmployeeOnboardingKnownSSN',
  'EmployeeOnboardingKnownSSNPassword',
]

/** A generated answer must never lead there, nor through another screen, which may name one in its parameters. */
export const mayOpen = (screenName: string, params?: unknown): boolean =>
  !signingIn.some((name) => name === screenName) &&
  (!isRecord(params) || typeof params.screen !== 'string' || mayOpen(params.screen, params.params))

async function showPayload(turn: Turn, payload: Payload) {
  const { contact, services } = turn
  const { specializedEngine, canAnswer, firstTimeUser, automatedAnswer } = payload
  if (specializedEngine && !automatedAnswer && !getRound(contact.state.messages).numGreetings) {
    contact.appendMessage(lineOf('greeting', services, { isGreeting: true }))
    wait(turn)
  } else if (canAnswer) {
    await say(turn, 'thinking')
    if (firstTimeUser) await say(turn, 'firstTimeUser')
    wait(turn)
    await delay(THINKING_MS)
  } else if (automatedAnswer) {
    contact.appendTokenToLastMessage(automatedAnswer)
    // Pieces that came meanwhile would otherwise all be drawn within one frame.
    await delay(0)
  }
}

/** Runs what it gets one after the other. What fails doesn't stop the next. */
function createQueue() {
  let end = Promise.resolve()
  return {
    add(work: () => Promise<void>) {
      end = end
        .then(work)
        .catch((error) => Logger.warn('automated answer in-app: a piece was lost', { error }))
    },
    isDone: () => end,
  }
}

function toRequest({ contact }: Turn, memberMessage: string, files?: NamedFile[]) {
  const { entryPoint, entryPointContext, careConversationContextPage, healthGuaranteeTitle } = contact.params
  const title = entryPointContext?.title
  return {
    memberMessage,
    entryPoint,
    files,
    aiAssistantContactId: contact.id,
    context: {
      entryPointTitle: title ? `${entryPoint} (title: ${title})` : entryPoint,
      careConversationContextPage,
      healthGuaranteeTitle: healthGuaranteeTitle ?? undefined,
    },
  } satisfies AutomatedAnswerStreamRequest
}

export async function answer(turn: Turn, memberMessage: string, files?: NamedFile[]) {
  const { contact, services } = turn
  // No log ever holds the member's words.
  Logger.info('automated answer in-app: generateAutomatedAnswer', {
    currentStep: contact.state.step,
    words: countWords(memberMessage),
  })
  const queue = createQueue()
  let last: Payload | undefined
  wait(turn)

  const isWhole = await streamAutomatedAnswer(services.api, toRequest(turn, memberMessage, files), {
    signal: contact.signal,
    onPayload(payload) {
      last = payload
      if (payload.aiAssistantContactId)
        contact.store(AI_ASSISTANT_CONTACT_ID_STORAGE_KEY, payload.aiAssistantContactId)
      queue.add(() => showPayload(turn, payload))
    },
  }).then(
    () => true,
    ({ name }: Error) => {
      // The rest of an error may quote the question.
      Logger.info('automated answer in-app: no whole answer came', { error: name })
      return false
    },
  )
  await queue.isDone()
  if (contact.signal.aborted) return
  await (isWhole && last ? finishAnswer(turn, last) : failAnswer(turn))
}

async function finishAnswer(turn: Turn, last: Payload) {
  const { contact } = turn
  const step = stepAfter(last)
  contact.removePlaceholder() // the server may have nothing to say
  if (step) contact.moveTo(step)
  if (getRound(contact.state.messages).numMemberMessagesSent === 1)
    await updateRecord(turn, { hasMemberSeenAnyAutomatedAnswer: true })

  const { navigationInfo } = last
  if (navigationInfo && mayOpen(navigationInfo.screenName, navigationInfo.screenParams)) {
    const line = navigationInfo.screenName === 'InsuranceTab' ? 'orRightHere' : 'moreInfoBelow'
    contact.appendMessage(lineOf(line, turn.services, { navigationInfo }))
  }
  if (last.setUnsatisfied) await updateRecord(turn, { isMemberSatisfied: false })
  if (!step) await escalate(turn)
  else if (last.isEndOfConversation && !last.setUnsatisfied) await say(turn, 'didItHelp')
}

/** The question stays, and support gets it. */
export async function failAnswer(turn: Turn) {
  const { contact } = turn
  const isFirst = getRound(contact.state.messages).numMemberMessagesSent === 1
  const record = await updateRecord(turn, {
    hasMemberSeenAnyAutomatedAnswer: isFirst ? false : undefined,
    isMemberSatisfied: false,
  })
  contact.removeLastBotMessage()
  await say(turn, 'failed')
  await (record?.isIntercomConversationCreated ? followUpByEmail(turn) : escalate(turn))
}
