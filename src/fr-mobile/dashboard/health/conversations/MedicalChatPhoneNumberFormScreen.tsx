import { useEffect } from 'react'
import { Screen } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { useClinicConfigurationContext } from '@/shared/clinic/ClinicConfiguration'
import { PhoneNumberFormView } from '@/shared/clinic/phone/PhoneNumberFormView'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../typed'

export default function MedicalChatPhoneNumberFormModal() {
  const t = useT()
  const { navigateToPrivacyPolicy } = useClinicConfigurationContext()
  const close = useCloseScreen()
  const track = useLatest(useTracking().trackEvent)
  useEffect(
    () => track.current({ name: 'screen_viewed', properties: { content: 'ClinicPhoneNumberModal' } }),
    [track],
  )

  function leave(name: string) {
    track.current({ name: 'button_clicked', properties: { name } })
    close()
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton onPress={() => leave('clinic_has_quit_phone_number')} />} />
      <PhoneNumberFormView
        defaultCountry="FR"
        description={t.rich('app:medicalChatPhone.description', {
          privacyLink: <InlineLink onPress={navigateToPrivacyPolicy} />,
        })}
        onUserPhoneSaved={() => leave('clinic_has_saved_phone_number')}
      />
    </Screen.Container>
  )
}
