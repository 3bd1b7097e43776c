import { useConsentQuery } from '@/api-sdk/be/consent'
import { useApiSdk } from '@/api-sdk/core'
import { showToast } from '@/design-system'
import { useBeNavigation, useT } from '../../../typed'
import { HealthServices } from './feature'
import { writtenOn } from './notices'

/** Asked before anything goes to the doctors. It waits for the member's answer, and a no keeps what they wrote. */
export function useMayWrite() {
  const t = useT()
  const navigation = useBeNavigation()
  const { queryClient } = useApiSdk()
  const { refetch } = useConsentQuery()
  // A covered screen isn't drawn again, so only the cache knows at once.
  const hasConsent = () => Boolean(queryClient.getQueryData(useConsentQuery.getKey()))

  const ask = () =>
    new Promise<void>((resolve) => {
      const stop = navigation.addListener('focus', () => {
        stop()
        resolve()
      })
      navigation.navigate('WeValuePrivacyConsentNoticeModal', { healthService: HealthServices.MedicalChat })
    })

  return async () => {
    if (hasConsent()) return true
    writtenOn.add(navigation)
    const { data, isError } = await refetch()
    if (isError) showToast({ variant: 'negative', message: t('app:consent.shared.unknown') })
    else if (!data && navigation.isFocused()) await ask()
    return hasConsent()
  }
}
