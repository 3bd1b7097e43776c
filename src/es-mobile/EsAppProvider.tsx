import { useMemo, type ReactNode } from 'react'
import { KivoEsApps } from '@/api-sdk/core'
import { EncryptionProvider } from '@/encryption/EncryptionProvider'
import { ClinicConfigurationContext } from '@/shared/clinic/ClinicConfiguration'
import { useNavigateToPrivacyPolicy } from '@/shared/clinic/consent/useNavigateToPrivacyPolicy'
import { ES_URL_SCHEME } from '@/shared/common-mobile/deep-links/supportedDeeplinks'

export function EsAppProvider({ children }: { children: ReactNode }) {
  const navigateToPrivacyPolicy = useNavigateToPrivacyPolicy()
  const clinic = useMemo(
    () => ({
      app: KivoEsApps.EsMobile,
      urlScheme: ES_URL_SCHEME,
      isOrientationEnabled: true,
      canJoinInAppCall: true,
      navigateToPrivacyPolicy,
    }),
    [navigateToPrivacyPolicy],
  )
  return (
    <EncryptionProvider>
      <ClinicConfigurationContext value={clinic}>{children}</ClinicConfigurationContext>
    </EncryptionProvider>
  )
}
