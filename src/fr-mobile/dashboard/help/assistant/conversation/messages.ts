import type { NavigationInfo } from '@/api-sdk/fr/help/answerStream'
import type { NamedFile } from '@/platform/files'

/** One bubble of the conversation with the assistant. */
export interface AutomatedAnswerMessage {
  text: string
  isFromMember: boolean
  /** A question. */
  isMemberMessage?: boolean
  /** What the member missed in the answer. */
  isUnsatisfiedMemberMessage?: boolean
  /** The assistant hasn't dealt with it yet. */
  isPending?: boolean
  /** It was written since the member last began a new question. */
  isLastRound?: boolean
  /** Stands where the next message will. */
  isLoading?: boolean
  isGreeting?: boolean
  files?: NamedFile[]
  /** Under the bubble: a card, the button of the support chat, the one for a call. */
  navigationInfo?: NavigationInfo
  hasChatCTA?: boolean
  hasCallbackCTA?: boolean
}

export const MAX_FILE_UPLOAD = 5
const MIN_WORDS = 5

/** French sets its question mark apart, which makes no word of it. */
export const countWords = (text: string) => text.match(/\S*[\p{L}\p{N}]\S*/gu)?.length ?? 0

/** A shorter first question isn't sent: the assistant asks for more. */
export const isMessageLongEnough = (text: string) => countWords(text) >= MIN_WORDS

const joinTexts = (messages: AutomatedAnswerMessage[]) => messages.map(({ text }) => text).join('\n')

/** What the member has said since the last restart. */
export function getRound(messages: readonly AutomatedAnswerMessage[]) {
  const round = messages.filter(({ isLastRound }) => isLastRound)
  const questions = round.filter(({ isMemberMessage }) => isMemberMessage)
  const [first] = questions
  const isFirstTooShort = first !== undefined && !isMessageLongEnough(first.text)
  return {
    fullMemberMessageString: joinTexts(questions),
    fullUnsatisfiedMemberMessageString: joinTexts(
      round.filter(({ isUnsatisfiedMemberMessage }) => isUnsatisfiedMemberMessage),
    ),
    uploadedFiles: round.flatMap(({ files = [] }) => files),
    numMemberMessages: questions.length,
    numMemberMessagesSent: questions.length - (isFirstTooShort ? 1 : 0),
    numGreetings: round.filter(({ isGreeting }) => isGreeting).length,
  }
}
