import { ListItem } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type EsScreen } from '../../typed'
import { specialtyName } from '../doctors/specialties/specialties'
import { useSpecialtyEmojis } from '../doctors/specialties/useSearchSpecialties'
import { useBookingFlow } from './context'
import { specialtyOptions } from './specialtyOptions'

export default function BookingSpecialtyScreen({ navigation }: EsScreen<'BookingSpecialty'>) {
  const t = useT()
  const { doctor, answer } = useBookingFlow()
  const options = specialtyOptions(doctor)
  const emojis = useSpecialtyEmojis(options.map(({ code }) => code))

  function choose(activityId: string) {
    answer({ activityId })
    navigation.navigate('DoctorCalendar')
  }

  return (
    <StepPage title={t('app:booking.specialty.title')}>
      {options.map(({ activityId, code, name }) => {
        const visual = emojis.get(code)
        return (
          <ListItem
            key={code}
            title={specialtyName(code, t, name)}
            decorProps={visual ? { type: 'emoji', visual } : undefined}
            onPress={() => choose(activityId)}
          />
        )
      })}
    </StepPage>
  )
}
