import { listedSoFar } from '@/api-sdk/core'
import { SelectOptionItem } from '@/design-system'
import { fullNameOf } from '@/foundation/strings'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type ClinicScreen } from '../../typed'
import { useBookingConfiguration } from '../BookingConfiguration'
import { isConsultationSession } from '../labels'

export default function BookForUserPickerScreen({ navigation, route }: ClinicScreen<'BookForUserPicker'>) {
  const t = useT()
  const search = route.params
  const people = useBookingConfiguration().usersToBookFor?.[search.sessionType]
  return (
    <StepPage
      title={t(
        isConsultationSession(search.sessionType)
          ? 'medicalChat:mobileClinicBooking.bookedForUserSelector.titleConsultation'
          : 'medicalChat:mobileClinicBooking.bookedForUserSelector.titleSession',
      )}
    >
      <SelectOptionItem
        title={t('medicalChat:mobileClinicBooking.bookedForUserSelector.myself')}
        decorProps={{ type: 'plimsy', visual: 'plimsy', color: 'blue' }}
        onPress={() => navigation.navigate('AvailabilitiesSelection', { ...search, bookedForUser: null })}
      />
      {listedSoFar(people?.data).map((bookedForUser) => (
        <SelectOptionItem
          key={bookedForUser.appUserId}
          title={fullNameOf(bookedForUser)}
          decorProps={{ type: 'plimsy', visual: 'baby', color: 'orange' }}
          onPress={() => navigation.navigate('AvailabilitiesSelection', { ...search, bookedForUser })}
        />
      ))}
    </StepPage>
  )
}
