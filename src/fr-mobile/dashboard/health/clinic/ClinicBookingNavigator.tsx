import { useMemo } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useAddressQuery } from '@/api-sdk/fr/profile/user'
import {
  BookingConfigurationContext,
  type BookingConfiguration,
} from '@/shared/clinic/booking/BookingConfiguration'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { useMyCoverPeriod } from '../../../policy/useMyCoverPeriod'
import { usePolicyBanner } from '../../../policy/usePolicyBanner'
import { useT, type FrScreen } from '../../../typed'
import { isInFrance } from '../../shop/optics/delivery/addressChecks'

const NUMBERS = [
  { number: '15', kind: 'medical' },
  { number: '3114', kind: 'suicidePrevention' },
] as const

/**
 * By the start of the postal code, in hours ahead of UTC. None of these places has a summer time. Polynesia reads
 * Tahiti's clock, which its eastern islands are up to an hour ahead of.
 */
const OVERSEAS_OFFSETS: Partial<Record<string, number>> = {
  971: -4,
  972: -4,
  973: -3,
  974: 4,
  976: 3,
  977: -4,
  978: -4,
  986: 12,
  987: -10,
  988: 11,
}

const CoverBanner = () => usePolicyBanner()

export default function ClinicBookingNavigator({ navigation }: FrScreen<'ClinicBooking'>) {
  const t = useT()
  const userId = useCurrentUserId()
  const home = useAddressQuery(userId).data
  const cover = useMyCoverPeriod(useUserPolicyQuery(userId).data)
  const coverStart = cover.state === 'toCome' ? cover.firstDay : undefined
  const homeOffset = home && isInFrance(home) ? OVERSEAS_OFFSETS[home.postalCode.slice(0, 3)] : undefined
  const france = useMemo(
    (): BookingConfiguration => ({
      exitScreenName: 'HealthTab',
      coverStart,
      CoverBanner,
      homeOffset,
      navigateToMedicalAdminProfile: (medicalAdminId) =>
        navigation.navigate('MedicalAdminProfile', { medicalAdminId, hideBookSessionButton: true }),
      emergencyNumbers: NUMBERS.map(({ number, kind }) => ({
        number,
        name: t(`app:emergencyNumbers.${kind}.name`),
        description: t(`app:emergencyNumbers.${kind}.description`),
      })),
    }),
    [navigation, t, homeOffset, coverStart],
  )
  return (
    <BookingConfigurationContext value={france}>
      <Stack />
    </BookingConfigurationContext>
  )
}
