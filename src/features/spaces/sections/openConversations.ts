import type { MedicalConversationData } from '@/api-sdk/clinic/records'
import type { HealthSpace } from '@/api-sdk/content/spaces'
import { sortConversations } from '@/shared/clinic/conversation-list/conversationRules'

/** Those on the space's subjects that the medical team hasn't closed, the newest first. */
export const openConversationsOf = (
  { medicalConversationSpecialties }: Pick<HealthSpace, 'medicalConversationSpecialties'>,
  all: MedicalConversationData[] | undefined,
) =>
  sortConversations(all).filter(
    ({ specialty, hasBeenClosedByMedicalAdmin }) =>
      !hasBeenClosedByMedicalAdmin && specialty && medicalConversationSpecialties.includes(specialty),
  )
