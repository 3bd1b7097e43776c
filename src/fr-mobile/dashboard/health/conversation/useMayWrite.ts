import { useClinicUserQuery } from '@/api-sdk/clinic/clinicUser'
import type { MedicalConversationSpecialty } from '@/api-sdk/clinic/enums'
import type { ClinicUser } from '@/api-sdk/clinic/records'
import { useApiSdk } from '@/api-sdk/core'
import { useAskClinicConsent } from '@/shared/clinic/consent/useAskClinicConsent'
import { useFrNavigation } from '../../../typed'
import { useChatRequirePhoneNumber } from './chatRules'

/** Asks for the consent, then for a phone number where a first message needs one. With both, the message goes on. */
export function useMayWrite(specialty: MedicalConversationSpecialty | undefined) {
  const navigation = useFrNavigation()
  const { queryClient } = useApiSdk()
  const askConsent = useAskClinicConsent((params) =>
    navigation.navigate('HealthServicesConsentModal', params),
  )
  const needsPhoneNumber = useChatRequirePhoneNumber(specialty)

  async function askPhoneNumber() {
    await new Promise<void>((resolve) => {
      const stop = navigation.addListener('focus', () => {
        stop()
        resolve()
      })
      navigation.navigate('MedicalChatPhoneNumberFormModal')
    })
    // A covered screen isn't drawn again, so only the cache knows yet.
    return Boolean(queryClient.getQueryData<ClinicUser>(useClinicUserQuery.getKey())?.phone)
  }

  return async ({ isFirst }: { isFirst: boolean }) =>
    (await askConsent()) && (!isFirst || !needsPhoneNumber || (await askPhoneNumber()))
}
