import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { BottomSheet, Button } from '@/design-system'
import { giveWay } from '@/shared/common-mobile/navigation/giveWay'
import { useT, type BeScreen } from '../../../typed'

/** The phone may end the app while the member is at itsme. The chosen slot went with it; an invitation still stands. */
export default function ItsmeInterruptedScreen({ navigation, route }: BeScreen<'ItsmeInterrupted'>) {
  const t = useT()
  const sessionId = route.params?.sessionId
  const again = sessionId
    ? { screen: 'UpcomingSessionResolution', params: { sessionId } }
    : { screen: 'BookingEntrypoint', params: { sessionType: TherapistBookingSessionType.Consultation } }
  return (
    <BottomSheet.View
      title={t('app:booking.itsme.interrupted.title')}
      message={t(`app:booking.itsme.interrupted.${sessionId ? 'invitation' : 'message'}`)}
      closeButton="close"
    >
      <BottomSheet.Actions>
        <Button size="lg" onPress={() => giveWay(navigation, 'ClinicBooking', again)}>
          {t(`app:booking.itsme.interrupted.${sessionId ? 'goOn' : 'again'}`)}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
