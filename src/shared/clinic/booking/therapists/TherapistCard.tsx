/*
 * Sums up one therapist in a pressable card: portrait, name, next availability, languages and
 * specialties. It keeps no state and asks for nothing, so what it shows follows from its props.
 * Parts without data are left out instead of leaving a gap.
 */
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { BaseText, Box, Card, VStack } from '@/design-system'
import { portraitUri } from '../../portraitUri'
import { getMedicalAdminName } from '../../team/names'
import { Portrait } from '../../team/Portrait'
import { Specialties } from '../../team/profile/Specialties'
import { useT } from '../../typed'
import { spokenLanguages } from '../labels'
import { TherapistNextAvailabilityLabel } from '../TherapistNextAvailabilityLabel'

interface Props {
  therapist: MedicalAdmin
  /**
   * Null and undefined are both accepted and handed on unchanged to the label, which has to word
   * them.
   */
  nextAvailability: string | null | undefined
  displaySpecialties?: boolean
  onPress(): void
}

export function TherapistCard({ therapist, nextAvailability, displaySpecialties = true, onPress }: Props) {
  const t = useT()
  // A single text for all languages; when it is empty, its line isn't drawn.
  const languages = spokenLanguages(therapist.languages, t)
  // A missing list becomes an empty one, so the length check below can't fail on null.
  const specialties = therapist.specialties ?? []
  return (
    <Card onPress={onPress}>
      <VStack gap="$px12">
        <Box sx={{ flexDirection: 'row', alignItems: 'center', gap: '$px12' }}>
          {portraitUri(therapist) ? <Portrait medicalAdmin={therapist} size="size60" /> : null}
          <Box sx={{ flex: 1 }}>
            <BaseText weight="medium">{getMedicalAdminName(therapist, t)}</BaseText>
            <BaseText size="size14" color="grey700">
              <TherapistNextAvailabilityLabel
                nextAvailability={nextAvailability}
                accentuate={<BaseText size="size14" weight="medium" color="action700" />}
              />
            </BaseText>
            {languages ? (
              <BaseText size="size14" color="grey700">
                {languages}
              </BaseText>
            ) : null}
          </Box>
        </Box>
        {displaySpecialties && specialties.length > 0 && (
          <Specialties specialties={specialties} maxDisplayedSpecialties={4} />
        )}
      </VStack>
    </Card>
  )
}
