import { MedicalConversationPartSuggestionType } from '@/api-sdk/clinic/enums'
import { Text, VStack } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingRows } from '@/shared/common-mobile/screens/LoadingList'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useTherapistsSortedByAvailability } from '../booking/therapists/bookable'
import { TherapistCard } from '../booking/therapists/TherapistCard'
import { useClinicConfigurationContext } from '../ClinicConfiguration'
import type { SuggestionCardProps } from '../messages/listProps'
import { useT } from '../typed'

const { Therapist } = MedicalConversationPartSuggestionType

interface Props extends Omit<SuggestionCardProps, 'suggestionType'> {
  onPress(therapist: { medicalAdminId: string }): void
}

/** The psychologists whom a professional proposes, the soonest free first. */
export function MedicalConversationSuggestionCardTherapist({
  medicalConversationPartId,
  suggestionMetadata,
  onPress,
}: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { app } = useClinicConfigurationContext()
  const proposed = Array.isArray(suggestionMetadata) ? suggestionMetadata : []
  const { therapists, isLoading, isIncomplete, error, refetch } = useTherapistsSortedByAvailability({
    app,
    medicalAdminIds: proposed.map(({ medicalAdminId }) => medicalAdminId),
  })

  function press(medicalAdminId: string) {
    trackEvent({
      name: 'button_clicked',
      properties: { name: `suggestion_${Therapist}`, content: medicalAdminId },
    })
    trackEvent({
      name: 'medical_conversation_suggestion_clicked',
      properties: {
        suggestion_type: Therapist,
        medical_conversation_part_id: medicalConversationPartId,
        medical_admin_id: medicalAdminId,
      },
    })
    onPress({ medicalAdminId })
  }

  if (isLoading) return <LoadingRows rows={1} picture={60} />
  if (error || (isIncomplete && !therapists.length))
    return (
      <IncompleteNotice
        message={t('medicalChat:conversation.hpSuggestion.therapist.failed')}
        onRetry={refetch}
      />
    )
  if (!therapists.length)
    return <Text color="grey700">{t('medicalChat:mobileClinicBooking.professionals.nobody')}</Text>
  return (
    <VStack gap="$px16">
      {therapists.map((therapist) => (
        <TherapistCard
          key={therapist.id}
          therapist={therapist}
          nextAvailability={therapist.booking?.cachedNextAvailability}
          displaySpecialties={false}
          onPress={() => press(therapist.id)}
        />
      ))}
    </VStack>
  )
}
