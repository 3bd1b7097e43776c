import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { MedicalConversationPartSuggestionType as Suggestion } from '@/api-sdk/clinic/enums'
import type { DrawSuggestionCard, SuggestionCards } from '../messages/listProps'
import { MedicalConversationSuggestionCard } from './MedicalConversationSuggestionCard'
import { MedicalConversationSuggestionCardTherapist } from './MedicalConversationSuggestionCardTherapist'

interface Ways {
  onBook(sessionType: TherapistBookingSessionType): void
  onOpenTherapist(therapist: { medicalAdminId: string }): void
}

/** The cards that lead to a booking, for a country's `availableSuggestionCards`. */
export function bookingCards({ onBook, onOpenTherapist }: Ways): SuggestionCards {
  const booking =
    (sessionType: TherapistBookingSessionType): DrawSuggestionCard =>
    (suggestion) => <MedicalConversationSuggestionCard {...suggestion} onPress={() => onBook(sessionType)} />

  return {
    [Suggestion.OrientationCall]: booking(TherapistBookingSessionType.Orientation),
    [Suggestion.TherapySession]: booking(TherapistBookingSessionType.Therapy),
    [Suggestion.VideoConsultation]: booking(TherapistBookingSessionType.Consultation),
    [Suggestion.Therapist]: (suggestion) => (
      <MedicalConversationSuggestionCardTherapist {...suggestion} onPress={onOpenTherapist} />
    ),
  }
}
