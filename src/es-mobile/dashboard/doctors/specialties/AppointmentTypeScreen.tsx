import { VStack } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { EsErrorScreen } from '../../../screens/EsErrorScreen'
import { MindLibrary } from '../../../screens/mind-library/MindLibrary'
import { useT, type EsScreen } from '../../../typed'
import { TravelAssistanceRow } from '../../coverage/travel/TravelAssistanceRow'
import { useDoctorSearchFilters } from '../filters/useDoctorSearchFilters'
import { ResultHeader } from '../search/ResultHeader'
import { AppointmentTypeCard } from './AppointmentTypeCard'
import { appointmentTypesOf, isUrgentCare, PSYCHOLOGY, SPECIALTY_EMOJIS, specialtyName } from './specialties'

export default function AppointmentTypeScreen({ navigation, route }: EsScreen<'AppointmentTypeScreen'>) {
  const t = useT()
  const { tag, isTagFixed, exerciseId } = route.params ?? {}
  const { medicalSpecialty } = useDoctorSearchFilters()
  const specialty = isTagFixed ? tag : (medicalSpecialty ?? tag)
  if (!specialty) return <EsErrorScreen showLogoutButton={false} />

  const { code, name } = specialty
  return (
    <ScreenContainer title={specialtyName(code, t, name)} titleEmoji={SPECIALTY_EMOJIS[code]}>
      <VStack gap="$px12">
        {code === PSYCHOLOGY && <ResultHeader title={t('app:appointmentTypeScreen.talkToASpecialist')} />}
        {appointmentTypesOf(code).map((type) => (
          <AppointmentTypeCard key={type} type={type} specialtyTag={specialty} />
        ))}
        {isUrgentCare(specialty) && <TravelAssistanceRow />}
      </VStack>
      {code === PSYCHOLOGY && (
        <>
          <ResultHeader title={t('app:mind.library.title')} />
          <MindLibrary
            exerciseId={exerciseId}
            onExerciseOpened={() => navigation.setParams({ exerciseId: undefined })}
          />
        </>
      )}
    </ScreenContainer>
  )
}
