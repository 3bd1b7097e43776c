import { Screen } from '@/design-system'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useT, type ClinicScreen } from '../../typed'
import { useLeadOn } from '../useLeadOn'

const FIRST_STEPS = {
  therapy: 'TherapistList',
  orientation: 'OrientationDescription',
  consultation: 'ConsultationLanguagePicker',
  // These sessions start from a professional's profile.
  physiotherapy: undefined,
} as const

/** It never stays in the stack, so Back from the first step leaves the booking. */
export default function BookingEntrypointScreen({ navigation, route }: ClinicScreen<'BookingEntrypoint'>) {
  const t = useT()
  const { sessionType } = route.params
  const firstStep = FIRST_STEPS[sessionType]
  useLeadOn(Boolean(firstStep), () => firstStep && navigation.replace(firstStep))

  if (firstStep) return <LoadingScreenContainer />
  return (
    <ErrorScreen
      title={t('medicalChat:mobileClinicBooking.entry.notBookable')}
      leftItem={<Screen.BackButton />}
    />
  )
}
