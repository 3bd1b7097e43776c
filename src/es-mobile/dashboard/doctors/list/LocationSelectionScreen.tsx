/*
 * Asks where to search, under the name of the chosen specialty if there is one, and goes to the
 * results once a place is selected. Taps are 'handled' while the keyboard is up: by React Native's
 * default, the first tap on a suggestion would only close the keyboard.
 */
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type EsScreen } from '../../../typed'
import { LocationSelectionContent } from '../filters/LocationSelectionContent'
import { useDoctorSearchFilters } from '../filters/useDoctorSearchFilters'
import { specialtyName } from '../specialties/specialties'

export default function LocationSelectionScreen({ navigation }: EsScreen<'LocationSelection'>) {
  const t = useT()
  const { medicalSpecialty: specialty } = useDoctorSearchFilters()
  return (
    <ScreenContainer
      title={t('app:where_should_we_look_appointments')}
      navProps={{
        title: specialty && specialtyName(specialty.code, t, specialty.name),
        alwaysShowTitle: true,
      }}
      scrollViewProps={{ keyboardShouldPersistTaps: 'handled' }}
    >
      <LocationSelectionContent onLocationSelected={() => navigation.navigate('DoctorsList')} />
    </ScreenContainer>
  )
}
