import { useMemo } from 'react'
import {
  BookingConfigurationContext,
  type BookingConfiguration,
} from '@/shared/clinic/booking/BookingConfiguration'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { useT, type BeScreen } from '../../../typed'
import { CoverageBanner } from '../../home/CoverageBanner'
import BeCustomBookingSummaryScreen from '../booking/BeCustomBookingSummaryScreen'
import { useUsersToBookFor } from '../booking/useUsersToBookFor'

const NUMBERS = [
  { number: '1733', kind: 'doctorOnCall' },
  { number: '1813', kind: 'suicidePreventionInDutch' },
  { number: '0800 32 123', kind: 'suicidePreventionInFrench' },
] as const

export default function ClinicBookingNavigator({ navigation }: BeScreen<'ClinicBooking'>) {
  const t = useT()
  const children = useUsersToBookFor()
  const belgium = useMemo(
    (): BookingConfiguration => ({
      exitScreenName: 'Health',
      usersToBookFor: { consultation: children },
      CoverBanner: CoverageBanner,
      CustomBookingSummaryScreen: BeCustomBookingSummaryScreen,
      navigateToMedicalAdminProfile: (medicalAdminId) =>
        navigation.navigate('MedicalAdminProfile', { medicalAdminId, hideBookSessionButton: true }),
      emergencyNumbers: NUMBERS.map(({ number, kind }) => ({
        number,
        name: t(`app:emergencyNumbers.${kind}.name`),
        description: t(`app:emergencyNumbers.${kind}.description`),
      })),
    }),
    [navigation, t, children],
  )
  return (
    <BookingConfigurationContext value={belgium}>
      <Stack />
    </BookingConfigurationContext>
  )
}
