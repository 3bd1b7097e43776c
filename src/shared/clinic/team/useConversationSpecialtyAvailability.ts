import type { MedicalConversationSpecialty, SourceAppId } from '@/api-sdk/clinic/enums'
import { useMedicalConversationSpecialtyAvailabilitiesQuery } from '@/api-sdk/clinic/professionals'

/** The availability is absent while the list isn't there, and for a specialty that it doesn't name. */
export function useConversationSpecialtyAvailability({
  app,
  specialty,
}: {
  app: SourceAppId
  specialty?: MedicalConversationSpecialty | null
}) {
  const { data, isFetched, isIncomplete } = useMedicalConversationSpecialtyAvailabilitiesQuery({ app })
  const conversationSpecialtyAvailability = data?.find((entry) => entry.specialty === specialty)
  return {
    conversationSpecialtyAvailability,
    /** The list is there, and doesn't name the specialty: nobody takes a new conversation. */
    isUnlisted: Boolean(specialty && data && !isIncomplete && !conversationSpecialtyAvailability),
    isInitialLoading: !data && !isFetched,
  }
}
