import { Screen } from '@/design-system'
import type { EsScreen } from '../../typed'
import { DoctorCalendar, useDoctorCalendar } from './calendar/DoctorCalendar'
import { useBookingFlow } from './context'
import { afterSlot, type ChosenSlot } from './steps'

export default function DoctorCalendarScreen({ navigation }: EsScreen<'DoctorCalendar'>) {
  const { doctor, isAlone, answers, answer } = useBookingFlow()
  const calendar = useDoctorCalendar(answers.activityId)

  function choose(slot: ChosenSlot) {
    answer({ slot })
    navigation.navigate(afterSlot(isAlone))
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={calendar.month} alwaysShowTitle leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <DoctorCalendar doctor={doctor} calendar={calendar} onSelectSlot={choose} />
      </Screen.ScrollView>
    </Screen.Container>
  )
}
