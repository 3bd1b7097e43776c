import { MedicalConversationAuthor } from '@/api-sdk/clinic/enums'
import type { MedicalConversationRedirection } from '@/api-sdk/clinic/records'
import { Logger } from '@/foundation/logger'
import type { ChatMessage } from './ChatMessage'
import { createKivoMessage } from './createKivoMessage'
import { MARKDOWN_LINK_PATTERN, PLAIN_LINK_PATTERN } from './linkPatterns'

/** The server's words, whatever the app's language. */
export const ACCEPTED_REDIRECTION_MESSAGE = "La discussion a été ouverte dans l'onglet Suivi ! 👍"

/** From a link's path, such as "/article", to the kind of card that shows it. */
export type DeeplinkSuggestionTypes = Record<string, string>

function quoteSecondMessage(messages: ChatMessage[]) {
  const [first, second] = messages
  if (first && second) messages.splice(0, 2, { ...first, redirectionContext: second.text })
}

// Its id follows the message's, so that a refresh finds the same row again.
const lineFrom = ({ _id, text, createdAt }: ChatMessage, redirection: MedicalConversationRedirection) => ({
  ...createKivoMessage(text, { createdAt, system: true, redirection }),
  _id: `${_id}-redirection`,
})

function addRedirectionLines(messages: ChatMessage[]) {
  for (const [index, message] of messages.entries()) {
    const { redirection } = message
    if (message.system || !redirection?.openedMedicalConversationId) continue
    if (redirection.status === 'direct') messages[index] = lineFrom(message, redirection)
    if (redirection.status !== 'resolved') continue
    // The member accepts after the offer, and before the next one.
    const accepted = messages
      .slice(0, index)
      .findLast(({ system, text }) => !system && text === ACCEPTED_REDIRECTION_MESSAGE)
    if (accepted) messages[messages.indexOf(accepted)] = lineFrom(accepted, redirection)
    else messages.splice(index + 1, 0, lineFrom(message, redirection))
  }
}

function firstLink(text: string) {
  const [markdown] = text.matchAll(MARKDOWN_LINK_PATTERN)
  if (markdown) return { written: markdown[0], url: markdown[2]! }
  const bare = PLAIN_LINK_PATTERN.exec(text)
  return bare && { written: bare[0], url: bare[1]! }
}

function parseUrl(url: string, messageId: string) {
  try {
    return new URL(url)
  } catch {
    // The parser's own error quotes the link, which is part of a private message.
    Logger.error('Cannot parse url from deeplinks', { error: new TypeError('Invalid URL'), messageId })
    return undefined
  }
}

function withLinkSuggestion(message: ChatMessage, types: DeeplinkSuggestionTypes): ChatMessage {
  const { _id, text, user } = message
  const link = user.authorType !== MedicalConversationAuthor.User && firstLink(text)
  const url = link && parseUrl(link.url, _id)
  if (!url || !`${url.protocol}${url.hostname}`.includes('kivo')) return message
  const path = url.protocol.startsWith('http') ? url.pathname : `/${url.host}${url.pathname}`
  if (!types[path]) return message
  return {
    ...message,
    suggestionType: types[path],
    suggestionMetadata: Object.fromEntries(url.searchParams),
    text: text.endsWith(link.written) ? text.slice(0, -link.written.length).trim() : text,
  }
}

interface Enrichment {
  hasRedirectionContext?: boolean
  /** Newest first. */
  messages: ChatMessage[]
  deeplinkSuggestionTypes?: DeeplinkSuggestionTypes
}

/** Turns redirections into system lines and the app's links into cards. It changes the list, never a message. */
export function enrichMessages({ hasRedirectionContext, messages, deeplinkSuggestionTypes }: Enrichment) {
  if (hasRedirectionContext) quoteSecondMessage(messages)
  addRedirectionLines(messages)
  if (deeplinkSuggestionTypes) {
    for (const [index, message] of messages.entries()) {
      messages[index] = withLinkSuggestion(message, deeplinkSuggestionTypes)
    }
  }
  return messages
}
