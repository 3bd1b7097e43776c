import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { BottomSheet, Button } from '@/design-system'
import { useT, type BeScreen } from '../../../typed'

/** The phone may end the app while the member is at itsme. The chosen slot went with it. */
export default function ItsmeInterruptedScreen({ navigation }: BeScreen<'ItsmeInterrupted'>) {
  const t = useT()
  const bookAgain = () =>
    navigation.replace('BookingEntrypoint', { sessionType: TherapistBookingSessionType.Consultation })
  return (
    <BottomSheet.View
      title={t('app:booking.itsme.interrupted.title')}
      message={t('app:booking.itsme.interrupted.message')}
      closeButton="close"
    >
      <BottomSheet.Actions>
        <Button size="lg" onPress={bookAgain}>
          {t('app:booking.itsme.interrupted.again')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
