import { millisecondsInHour } from 'date-fns/constants'
import { isSameDay } from 'date-fns/isSameDay'
import { MedicalConversationAuthor } from '@/api-sdk/clinic/enums'
import type { ChatMessage } from './ChatMessage'

/** A message, with what its neighbours decide about its look. */
export interface Row {
  message: ChatMessage
  isOwn: boolean
  showsDate: boolean
  /** The first of a run of bubbles by one author on one day: it has the name. */
  startsRun: boolean
  /** The last of them has the avatar. */
  endsRun: boolean
  showsReceived: boolean
}

export const isSameUser = (a: ChatMessage, b: ChatMessage) => a.user._id === b.user._id
export const isMessagesSameDay = (a: ChatMessage, b: ChatMessage) => isSameDay(a.createdAt, b.createdAt)

export const shouldDisplayDateAboveMessage = (date: Date, previous: Date) =>
  !isSameDay(date, previous) || date.getTime() - previous.getTime() > millisecondsInHour

const isBubble = (message: ChatMessage) => !message.system && !message.activateRatingLink

const areOneRun = (a?: ChatMessage, b?: ChatMessage) =>
  !!a && !!b && isBubble(a) && isBubble(b) && isSameUser(a, b) && isMessagesSameDay(a, b)

function showsDate({ activateRatingLink, createdAt }: ChatMessage, previous?: ChatMessage) {
  if (activateRatingLink || Number.isNaN(createdAt.getTime())) return false
  if (!previous || previous.activateRatingLink) return true
  return shouldDisplayDateAboveMessage(createdAt, previous.createdAt)
}

/** Takes the messages newest first, and gives the rows as they are read: oldest first. */
export function toRows(messages: ChatMessage[], clinicUserId?: string): Row[] {
  const rows = messages.map((message, index) => {
    const { user, received } = message
    const previous = messages[index + 1]
    // By the kind of author too, so that nothing changes sides when the member's id comes late.
    const isOwn = user.authorType === MedicalConversationAuthor.User || user._id === clinicUserId
    return {
      message,
      isOwn,
      showsDate: showsDate(message, previous),
      startsRun: !areOneRun(previous, message),
      endsRun: !areOneRun(message, messages[index - 1]),
      showsReceived: index === 0 && isOwn && Boolean(received),
    }
  })
  return rows.reverse()
}
