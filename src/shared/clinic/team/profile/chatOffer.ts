import {
  MedicalAdminAccessType,
  type MedicalConversationSpecialty,
  type MedicalConversationTopic,
} from '@/api-sdk/clinic/enums'
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import type { ClinicHost } from '../../ClinicContext'
import type { SuggestedGoal } from '../../routes'

export interface ChatOffer {
  specialty: MedicalConversationSpecialty
  topic?: MedicalConversationTopic
  suggestedGoals: SuggestedGoal[]
}

/** The conversation that a profile can start, with the goals of the country's topics that lead to the same one. */
export function chatOffer(
  { accessTypes, openConversationParams }: MedicalAdmin,
  host: ClinicHost,
): ChatOffer | undefined {
  const specialty = openConversationParams?.specialty
  if (!host.hasChat || !specialty || !accessTypes?.includes(MedicalAdminAccessType.Chat)) return undefined
  const topic = openConversationParams.topic ?? undefined
  const suggestedGoals = host
    .getItemsForTriage()
    .filter((item) => item.specialty === specialty && item.topic === topic)
    .flatMap((item) => item.suggestedGoals ?? [])
  return { specialty, topic, suggestedGoals }
}
