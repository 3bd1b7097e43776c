import { MedicalConversationAuthor, MedicalConversationPartType } from '@/api-sdk/clinic/enums'
import type { MedicalConversationData } from '@/api-sdk/clinic/records'
import { datetimeFromString, newestFirst } from '@/foundation/dates'

/** Newest first. Of two with the same time, the one that the server lists later leads. */
export const sortConversations = (conversations: readonly MedicalConversationData[] = []) =>
  [...conversations].reverse().sort((a, b) => newestFirst(a.lastMessageTime, b.lastMessageTime))

/** The last word is a professional's, and came after the member's last visit. The card that asks for a rating is none. */
export function isUnseen({ medicalConversationParts, lastViewedByUser }: MedicalConversationData) {
  const last = medicalConversationParts.findLast(
    ({ partType }) => partType !== MedicalConversationPartType.Rating,
  )
  if (last?.authorType !== MedicalConversationAuthor.MedicalAdmin) return false
  return !lastViewedByUser || datetimeFromString(lastViewedByUser) < datetimeFromString(last.createdAt)
}
