import { useMemo } from 'react'
import { useMedicalConversationsForListQuery } from '@/api-sdk/clinic/conversations'
import { MEDICAL_CHAT_CONVERSATIONS_LIST_STALE_TIME } from '@/api-sdk/clinic/keys'
import type { MedicalConversationData } from '@/api-sdk/clinic/records'
import { createDate } from '@/foundation/dates'
import { isUnseen, sortConversations } from '@/shared/clinic/conversation-list/conversationRules'

const WEEK = 7 * 86_400_000

const isOver = (conversation: MedicalConversationData) =>
  conversation.hasBeenClosedByMedicalAdmin && !conversation.hasPendingRating

const isRecent = ({ lastMessageTime }: MedicalConversationData) =>
  !lastMessageTime || Date.now() - createDate(lastMessageTime).getTime() < WEEK

/** Those that aren't over, for a week after their last message and for as long as an answer is unread. */
export const conversationsForYou = (all: MedicalConversationData[] | undefined) =>
  sortConversations(all).filter((one) => !isOver(one) && (isUnseen(one) || isRecent(one)))

/** The tab bar reads it for its badge, so it comes with the member's first screen: keep its imports light. */
export function useGetForYouMedicalConversations(options?: { enabled: boolean }) {
  const query = useMedicalConversationsForListQuery({
    ...options,
    staleTime: MEDICAL_CHAT_CONVERSATIONS_LIST_STALE_TIME,
  })
  const medicalConversations = useMemo(() => conversationsForYou(query.data), [query.data])
  return { query, medicalConversations, hasUnseenMedicalConversations: medicalConversations.some(isUnseen) }
}
