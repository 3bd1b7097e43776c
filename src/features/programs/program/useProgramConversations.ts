import { useMedicalConversationsForListQuery } from '@/api-sdk/clinic/conversations'
import { MEDICAL_CHAT_CONVERSATIONS_LIST_STALE_TIME } from '@/api-sdk/clinic/keys'
import type { MedicalConversationData } from '@/api-sdk/clinic/records'
import type { HealthProgram } from './HealthProgram'

type Program = Pick<HealthProgram, 'clinicConversationSpecialty' | 'clinicConversationTopic'>

/** Those on the programme's subject, in the order of the list. */
export const findProgramConversations = (
  { clinicConversationSpecialty, clinicConversationTopic }: Program,
  conversations: MedicalConversationData[],
) =>
  conversations.filter(
    ({ specialty, topic }) =>
      specialty === clinicConversationSpecialty &&
      (!clinicConversationTopic || topic === clinicConversationTopic),
  )

/** The member's conversations on the programme's subject. Begin a new one only once it is known that there is none. */
export const useProgramConversations = (program: Program) =>
  useMedicalConversationsForListQuery({
    staleTime: MEDICAL_CHAT_CONVERSATIONS_LIST_STALE_TIME,
    select: (conversations) => findProgramConversations(program, conversations),
  })
