import type { EsDependent } from '@/api-sdk/es/family'
import { ListItem } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { firstNamesOf } from '../../member/firstNamesOf'
import { useT, type EsScreen } from '../../typed'
import { useBookingFlow } from './context'

function emojiOf({ type, user }: EsDependent) {
  if (type === 'child') return user.gender === 'F' ? '👧' : '👦'
  return user.gender === 'F' ? '👩' : '👨'
}

export default function BookingPatientScreen({ navigation }: EsScreen<'BookingPatient'>) {
  const t = useT()
  const { family, answer } = useBookingFlow()

  function choose(patientId: number) {
    answer({ patientId })
    navigation.navigate('BookingConfirmation')
  }

  return (
    <StepPage title={t('app:bookingPatientTitle')}>
      {family.map((person, index) => (
        <ListItem
          key={person.user.id}
          title={firstNamesOf(family)[index]}
          decorProps={{ type: 'emoji', visual: emojiOf(person), size: 'size32' }}
          onPress={() => choose(person.user.id)}
        />
      ))}
    </StepPage>
  )
}
