import { useMemo } from 'react'
import {
  BookingConfigurationContext,
  type BookingConfiguration,
} from '@/shared/clinic/booking/BookingConfiguration'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { CoverageBanner } from '../../../member/CoverageBanner'
import { useEnrollmentTypes } from '../../../member/enrollments'
import { useCoverToCome } from '../../../member/useCoverToCome'
import { useOpen, useT, type EsScreen } from '../../../typed'

const NUMBERS = [
  { number: '061', kind: 'medical' },
  { number: '024', kind: 'suicidePrevention' },
] as const

export default function ClinicBookingNavigator({ navigation }: EsScreen<'ClinicBooking'>) {
  const t = useT()
  const open = useOpen()
  const coverStart = useCoverToCome()
  const types = useEnrollmentTypes()
  const [hasTirvela, hasDravo] = [types.includes('kivo_tirvela'), types.includes('kivo_dravo')]

  const spain = useMemo((): BookingConfiguration => {
    const openDravo = hasDravo ? open('CoverageDravo') : undefined
    return {
      exitScreenName: 'Home',
      coverStart,
      CoverBanner: CoverageBanner,
      navigateToCoverageFlow: hasTirvela
        ? open('CoverageDetailsScreen', { topicId: 'psychology' })
        : openDravo,
      navigateToMedicalAdminProfile: (medicalAdminId) =>
        navigation.navigate('MedicalAdminProfile', { medicalAdminId, hideBookSessionButton: true }),
      emergencyNumbers: NUMBERS.map(({ number, kind }) => ({
        number,
        name: t(`app:emergencyNumbers.${kind}.name`),
        description: t(`app:emergencyNumbers.${kind}.description`),
      })),
    }
  }, [navigation, open, hasTirvela, hasDravo, coverStart, t])

  return (
    <BookingConfigurationContext value={spain}>
      <Stack />
    </BookingConfigurationContext>
  )
}
