import { Action, Screen, VStack } from '@/design-system'
import { dial } from '@/shared/common-mobile/contact-rows/PhoneActionButton'
import { useT } from '../typed'
import { useBookingConfiguration } from './BookingConfiguration'

export default function EmergencyResourcesScreen() {
  const t = useT()
  const { emergencyNumbers } = useBookingConfiguration()
  const europe = {
    number: '112',
    name: t('medicalChat:mobileClinicBooking.emergency.europe.name'),
    description: t('medicalChat:mobileClinicBooking.emergency.europe.description'),
  }

  const title = t('medicalChat:mobileClinicBooking.emergency.numbers')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title title={title} subtitle={t('medicalChat:mobileClinicBooking.emergency.advice')} />
        <VStack gap="$px12" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {[europe, ...emergencyNumbers].map(({ number, name, description }) => (
            <Action
              key={number}
              decorProps={{ type: 'icon', visual: 'Phone', size: 'size32', color: 'negative700' }}
              title={t('medicalChat:mobileClinicBooking.emergency.call', { number, name })}
              subtitle={description}
              onPress={() => void dial(number)}
            />
          ))}
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
