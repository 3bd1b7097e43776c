import { MedicalConversationAuthor } from '@/api-sdk/clinic/enums'
import type { MedicalAdmin, MedicalConversationData } from '@/api-sdk/clinic/records'

type Conversation = Pick<MedicalConversationData, 'medicalConversationParts'> | undefined

/** A professional wrote first. */
export const isCoachingConversation = (conversation: Conversation) =>
  conversation?.medicalConversationParts[0]?.authorType === MedicalConversationAuthor.MedicalAdmin

/** The professional who wrote last has the conversation. */
export function professionalOf(conversation: Conversation, medicalAdmins: MedicalAdmin[]) {
  const last = conversation?.medicalConversationParts.findLast(
    ({ authorType }) => authorType === MedicalConversationAuthor.MedicalAdmin,
  )
  return medicalAdmins.find(({ id }) => id === last?.authorId)
}

/** Somebody else answers in their place. */
export const isAway = ({ isOnLeave, user }: Pick<MedicalAdmin, 'isOnLeave' | 'user'>) =>
  isOnLeave === true || user?.isDeleted === true
