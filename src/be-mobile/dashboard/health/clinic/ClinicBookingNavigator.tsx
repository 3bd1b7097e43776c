import { useMemo } from 'react'
import { useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import { useLanguage, type Language } from '@/foundation/texts'
import { useToday } from '@/foundation/today'
import {
  BookingConfigurationContext,
  type BookingConfiguration,
} from '@/shared/clinic/booking/BookingConfiguration'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { coverageWillStart } from '../../../member/coverageStatus'
import { useT, type BeScreen } from '../../../typed'
import { CoverageBanner } from '../../home/CoverageBanner'
import BeCustomBookingSummaryScreen from '../booking/BeCustomBookingSummaryScreen'
import { useUsersToBookFor } from '../booking/useUsersToBookFor'

const DOCTOR = { number: '1733', kind: 'doctorOnCall' } as const
const IN_DUTCH = { number: '1813', kind: 'suicidePreventionInDutch' } as const
const IN_FRENCH = { number: '0800 32 123', kind: 'suicidePreventionInFrench' } as const

/** The line that speaks the member's language comes first. */
const numbersFor = (language: Language) =>
  language === 'fr' ? [DOCTOR, IN_FRENCH, IN_DUTCH] : [DOCTOR, IN_DUTCH, IN_FRENCH]

export default function ClinicBookingNavigator({ navigation }: BeScreen<'ClinicBooking'>) {
  const t = useT()
  const language = useLanguage()
  const children = useUsersToBookFor()
  const today = useToday()
  const { data: cover } = useCurrentOrLastCoverageInfoQuery()
  const coverStart = coverageWillStart(cover, today) ? cover?.coverageStartDate : undefined
  const belgium = useMemo(
    (): BookingConfiguration => ({
      exitScreenName: 'Health',
      usersToBookFor: { consultation: children },
      coverStart,
      CoverBanner: CoverageBanner,
      CustomBookingSummaryScreen: BeCustomBookingSummaryScreen,
      navigateToMedicalAdminProfile: (medicalAdminId) =>
        navigation.navigate('MedicalAdminProfile', { medicalAdminId, hideBookSessionButton: true }),
      emergencyNumbers: numbersFor(language).map(({ number, kind }) => ({
        number,
        name: t(`app:emergencyNumbers.${kind}.name`),
        description: t(`app:emergencyNumbers.${kind}.description`),
      })),
    }),
    [navigation, t, language, children, coverStart],
  )
  return (
    <BookingConfigurationContext value={belgium}>
      <Stack />
    </BookingConfigurationContext>
  )
}
