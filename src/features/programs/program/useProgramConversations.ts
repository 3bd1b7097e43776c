import { useMedicalConversationsForListQuery } from '@/api-sdk/clinic/conversations'
import { MEDICAL_CHAT_CONVERSATIONS_LIST_STALE_TIME } from '@/api-sdk/clinic/keys'
import type { HealthProgram } from './HealthProgram'

type Program = Pick<HealthProgram, 'clinicConversationSpecialty' | 'clinicConversationTopic'>

/** The member's conversations on the programme's subject. None while they load. */
export function useProgramConversations({ clinicConversationSpecialty, clinicConversationTopic }: Program) {
  const { data } = useMedicalConversationsForListQuery({
    staleTime: MEDICAL_CHAT_CONVERSATIONS_LIST_STALE_TIME,
  })
  return (data ?? []).filter(
    ({ specialty, topic }) =>
      specialty === clinicConversationSpecialty &&
      (!clinicConversationTopic || topic === clinicConversationTopic),
  )
}
