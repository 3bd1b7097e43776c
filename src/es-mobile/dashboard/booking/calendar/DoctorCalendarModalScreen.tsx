import { BottomSheet } from '@/design-system'
import { LoadingSlots } from '@/shared/clinic/booking/slots/LoadingSlots'
import { InlineError } from '../../../screens/InlineError'
import { useT, type EsScreen } from '../../../typed'
import { useDoctorNameFormatter } from '../../doctors/results/presentation'
import { useDoctor } from '../../doctors/results/useDoctor'
import type { ChosenSlot } from '../steps'
import { DoctorCalendar, useDoctorCalendar } from './DoctorCalendar'

export default function DoctorCalendarModalScreen({ navigation, route }: EsScreen<'DoctorCalendarModal'>) {
  const { doctorId, activityId } = route.params
  const t = useT()
  const { format } = useDoctorNameFormatter()
  const { doctor, isLoading, refetch } = useDoctor(doctorId)
  const calendar = useDoctorCalendar(activityId)

  function book(slot: ChosenSlot) {
    navigation.replace('Booking', { doctorId, activityId, slot })
  }

  return (
    <BottomSheet.View
      title={calendar.month || t('app:doctorCalendarTitle')}
      subtitle={doctor && format(doctor)}
      closeButton="close"
      minHeight="85%"
      edgeToEdge
    >
      {isLoading && <LoadingSlots />}
      {doctor && <DoctorCalendar doctor={doctor} calendar={calendar} onSelectSlot={book} />}
      {!isLoading && !doctor && <InlineError onPress={refetch} />}
    </BottomSheet.View>
  )
}
