import { MedicalAdminSpecialty } from '@/api-sdk/clinic/enums'
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { HeadingNext, Screen, Text, VStack } from '@/design-system'
import { formatStringList } from '@/foundation/strings'
import { EmergencySection } from '../../booking/EmergencySection'
import { useT, type ClinicT } from '../../typed'
import { getMedicalAdminName, getMedicalAdminSpecialty } from '../names'
import { Portrait } from '../Portrait'
import { Specialties } from './Specialties'

/** Nothing for a language that this version has no name for. */
const localizeTherapistLanguage = (code: string, t: ClinicT) =>
  t.fromServer(`medicalChat:mobileClinicBooking.therapist.lang.locale.${code}`)

interface Props {
  medicalAdmin: MedicalAdmin
  onEmergency?: () => void
}

/** Who a professional is. */
export function HealthProfessionalDetailCommon({ medicalAdmin, onEmergency }: Props) {
  const t = useT()
  const specialties = medicalAdmin.specialties ?? []
  const languages = (medicalAdmin.languages ?? []).flatMap((code) => localizeTherapistLanguage(code, t) ?? [])

  return (
    <>
      <Screen.Title
        centered
        header={<Portrait medicalAdmin={medicalAdmin} size="size84" sx={{ marginBottom: '$px12' }} />}
        title={getMedicalAdminName(medicalAdmin, t)}
        subtitle={getMedicalAdminSpecialty(medicalAdmin, t)}
      />
      <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
        {languages.length > 0 && (
          <Text color="grey700" textAlign="center">
            {`${t('medicalChat:mobileClinicBooking.therapist.lang.speaks')} ${formatStringList(languages)}`}
          </Text>
        )}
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
