import { useMemo } from 'react'
import {
  BookingConfigurationContext,
  type BookingConfiguration,
} from '@/shared/clinic/booking/BookingConfiguration'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { usePolicyBanner } from '../../../policy/usePolicyBanner'
import { useT, type FrScreen } from '../../../typed'

const NUMBERS = [
  { number: '15', kind: 'medical' },
  { number: '3114', kind: 'suicidePrevention' },
] as const

const CoverBanner = () => usePolicyBanner()

export default function ClinicBookingNavigator({ navigation }: FrScreen<'ClinicBooking'>) {
  const t = useT()
  const france = useMemo(
    (): BookingConfiguration => ({
      exitScreenName: 'HealthTab',
      CoverBanner,
      navigateToMedicalAdminProfile: (medicalAdminId) =>
        navigation.navigate('MedicalAdminProfile', { medicalAdminId, hideBookSessionButton: true }),
      emergencyNumbers: NUMBERS.map(({ number, kind }) => ({
        number,
        name: t(`app:emergencyNumbers.${kind}.name`),
        description: t(`app:emergencyNumbers.${kind}.description`),
      })),
    }),
    [navigation, t],
  )
  return (
    <BookingConfigurationContext value={france}>
      <Stack />
    </BookingConfigurationContext>
  )
}
