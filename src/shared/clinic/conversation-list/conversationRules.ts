import { MedicalConversationAuthor, MedicalConversationPartType } from '@/api-sdk/clinic/enums'
import type { MedicalConversationData } from '@/api-sdk/clinic/records'
import { datetimeFromString, newestFirst } from '@/foundation/dates'
import { isByNuo } from '../assistant/nuo'

/** Newest first. Of two with the same time, the one that the server lists later leads. */
export const sortConversations = (conversations: readonly MedicalConversationData[] = []) =>
  [...conversations].reverse().sort((a, b) => newestFirst(a.lastMessageTime, b.lastMessageTime))

/**
 * A professional has written since the member's last visit. The member may have written after that without one, from a
 * toast or a health programme. The card that asks for a rating is nobody's word. The assistant's words count too: it may
 * have asked whether to go on, and whoever left before would wait for a doctor who waits for their answer.
 */
export function isUnseen({ medicalConversationParts, lastViewedByUser }: MedicalConversationData) {
  const last = medicalConversationParts.findLast(
    (part) =>
      isByNuo(part) ||
      (part.authorType === MedicalConversationAuthor.MedicalAdmin &&
        part.partType !== MedicalConversationPartType.Rating),
  )
  if (!last) return false
  return !lastViewedByUser || datetimeFromString(lastViewedByUser) < datetimeFromString(last.createdAt)
}

/** A professional has closed it after the member's last words, which may have been a question. */
export const isClosedUnanswered = ({
  hasBeenClosedByMedicalAdmin,
  medicalConversationParts,
}: Pick<MedicalConversationData, 'hasBeenClosedByMedicalAdmin' | 'medicalConversationParts'>) =>
  hasBeenClosedByMedicalAdmin === true &&
  medicalConversationParts.findLast(({ partType }) => partType !== MedicalConversationPartType.Rating)
    ?.authorType === MedicalConversationAuthor.User
