import { useMemo } from 'react'
import { useMedicalConversationsForListQuery } from '@/api-sdk/clinic/conversations'
import { MEDICAL_CHAT_CONVERSATIONS_LIST_STALE_TIME } from '@/api-sdk/clinic/keys'
import type { MedicalConversationData } from '@/api-sdk/clinic/records'
import { createDate } from '@/foundation/dates'
import {
  isClosedUnanswered,
  isUnseen,
  sortConversations,
} from '@/shared/clinic/conversation-list/conversationRules'

const WEEK = 7 * 86_400_000

const isOver = (conversation: MedicalConversationData) =>
  conversation.hasBeenClosedByMedicalAdmin &&
  !conversation.hasPendingRating &&
  !isClosedUnanswered(conversation)

const isRecent = ({ lastMessageTime }: MedicalConversationData) =>
  !lastMessageTime || Date.now() - createDate(lastMessageTime).getTime() < WEEK

/** Those with an unread answer, also once they are over; any other for a week after its last message. */
export const conversationsForYou = (all: MedicalConversationData[] | undefined) =>
  sortConversations(all).filter((one) => isUnseen(one) || (!isOver(one) && isRecent(one)))

/** The tab bar reads it for its badge, so it comes with the member's first screen: keep its imports light. */
export function useGetForYouMedicalConversations(options?: { enabled: boolean }) {
  const query = useMedicalConversationsForListQuery({
    ...options,
    staleTime: MEDICAL_CHAT_CONVERSATIONS_LIST_STALE_TIME,
  })
  const medicalConversations = useMemo(() => conversationsForYou(query.data), [query.data])
  return { query, medicalConversations, hasUnseenMedicalConversations: medicalConversations.some(isUnseen) }
}
