import { useEffect, useMemo, type ReactNode } from 'react'
import { KivoEsApps } from '@/api-sdk/core'
import { EncryptionProvider } from '@/encryption/EncryptionProvider'
import { ClinicConfigurationContext } from '@/shared/clinic/ClinicConfiguration'
import { useNavigateToPrivacyPolicy } from '@/shared/clinic/consent/useNavigateToPrivacyPolicy'
import { ES_URL_SCHEME } from '@/shared/common-mobile/deep-links/supportedDeeplinks'
import { forgetFilters } from './dashboard/doctors/filters/useDoctorSearchFilters'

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
  // A visitor never signs out: what they searched for ends with the country's app.
  useEffect(() => forgetFilters, [])
  return (
    <EncryptionProvider>
      <ClinicConfigurationContext value={clinic}>{children}</ClinicConfigurationContext>
    </EncryptionProvider>
  )
}
