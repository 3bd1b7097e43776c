import { Action, VStack } from '@/design-system'
import { dial } from '@/shared/common-mobile/contact-rows/PhoneActionButton'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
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

  return (
    <StepPage
      title={t('medicalChat:mobileClinicBooking.emergency.numbers')}
      subtitle={t('medicalChat:mobileClinicBooking.emergency.advice')}
    >
      <VStack gap="$px12">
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
    </StepPage>
  )
}
