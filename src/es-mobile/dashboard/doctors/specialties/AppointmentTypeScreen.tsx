import { VStack } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { EsErrorScreen } from '../../../screens/EsErrorScreen'
import { useT, type EsScreen } from '../../../typed'
import { useDoctorSearchFilters } from '../filters/useDoctorSearchFilters'
import { ResultHeader } from '../search/ResultHeader'
import { AppointmentTypeCard } from './AppointmentTypeCard'
import { appointmentTypesOf, PSYCHOLOGY, SPECIALTY_EMOJIS, specialtyName } from './specialties'

export default function AppointmentTypeScreen({ route }: EsScreen<'AppointmentTypeScreen'>) {
  const t = useT()
  const specialty = useDoctorSearchFilters().medicalSpecialty ?? route.params?.tag
  if (!specialty) return <EsErrorScreen showLogoutButton={false} />

  const { code, name } = specialty
  return (
    <ScreenContainer title={specialtyName(code, t, name)} titleEmoji={SPECIALTY_EMOJIS[code]}>
      <VStack gap="$px12">
        {code === PSYCHOLOGY && <ResultHeader title={t('app:appointmentTypeScreen.talkToASpecialist')} />}
        {appointmentTypesOf(code).map((type) => (
          <AppointmentTypeCard key={type} type={type} specialtyTag={specialty} />
        ))}
      </VStack>
    </ScreenContainer>
  )
}
