import { MedicalAdminSpecialty } from '@/api-sdk/clinic/enums'
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { BaseText, HeadingNext, Screen, Text, VStack } from '@/design-system'
import { useToday } from '@/foundation/today'
import { EmergencySection } from '../../booking/EmergencySection'
import { spokenLanguages } from '../../booking/labels'
import { getNextAvailabilityColor } from '../../booking/nextAvailability'
import { TherapistNextAvailabilityLabel } from '../../booking/TherapistNextAvailabilityLabel'
import { useT } from '../../typed'
import { getMedicalAdminName, getMedicalAdminSpecialty } from '../names'
import { Portrait } from '../Portrait'
import { Specialties } from './Specialties'

interface Props {
  medicalAdmin: MedicalAdmin
  onEmergency(): void
}

/** Who a professional is. */
export function HealthProfessionalDetailCommon({ medicalAdmin, onEmergency }: Props) {
  const t = useT()
  const today = useToday()
  const specialties = medicalAdmin.specialties ?? []
  const languages = spokenLanguages(medicalAdmin.languages, t)
  const nextAvailability = medicalAdmin.booking?.cachedNextAvailability

  return (
    <>
      <Screen.Title
        centered
        header={<Portrait medicalAdmin={medicalAdmin} size="size84" sx={{ marginBottom: '$px12' }} />}
        title={getMedicalAdminName(medicalAdmin, t)}
        subtitle={getMedicalAdminSpecialty(medicalAdmin, t)}
      />
      <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
        <VStack gap="$px4">
          {languages ? (
            <Text color="grey700" textAlign="center">
              {languages}
            </Text>
          ) : null}
          {nextAvailability ? (
            <Text color="grey700" textAlign="center">
              <TherapistNextAvailabilityLabel
                nextAvailability={nextAvailability}
                accentuate={
                  <BaseText weight="medium" color={getNextAvailabilityColor(nextAvailability, today)} />
                }
              />
            </Text>
          ) : null}
        </VStack>
        {specialties.length > 0 && (
          <VStack gap="$px12">
            <HeadingNext level="h2" size="xs">
              {t('medicalChat:hpProfile.therapySpecialties')}
            </HeadingNext>
            <Specialties specialties={specialties} />
          </VStack>
        )}
        {medicalAdmin.medicalSpecialty === MedicalAdminSpecialty.Psychologist && (
          <EmergencySection psychologicalSupport onPress={onEmergency} />
        )}
      </VStack>
    </>
  )
}
