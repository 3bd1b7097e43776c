import type { CountryCode } from 'libphonenumber-js/max'
import { Screen } from '@/design-system'
import { useCountry } from '@/shared/common-mobile/country/CountryProvider'
import { PhoneNumberFormView } from '../../phone/PhoneNumberFormView'
import { useT, type ClinicScreen } from '../../typed'

export default function PhoneNumberFormScreen({ navigation, route }: ClinicScreen<'PhoneNumberForm'>) {
  const t = useT()
  const { country } = useCountry()

  // The form has done its work: Back from the summary leads to the slots.
  function goOn() {
    navigation.replace('BookingSummary', route.params)
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={t('medicalChat:mobileClinicBooking.phone.title')} leftItem={<Screen.BackButton />} />
      <PhoneNumberFormView defaultCountry={country.toUpperCase() as CountryCode} onUserPhoneSaved={goOn} />
    </Screen.Container>
  )
}
