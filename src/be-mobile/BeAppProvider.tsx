import { useMemo, type ReactNode } from 'react'
import { KivoBeApps } from '@/api-sdk/core'
import { EncryptionProvider } from '@/encryption/EncryptionProvider'
import { ClinicConfigurationContext } from '@/shared/clinic/ClinicConfiguration'
import { useNavigateToPrivacyPolicy } from '@/shared/clinic/consent/useNavigateToPrivacyPolicy'
import { BE_URL_SCHEME } from '@/shared/common-mobile/deep-links/supportedDeeplinks'
import { PinCodeLockScreenWrapper } from '@/shared/common-mobile/app-lock/PinCodeLockScreenWrapper'
import { useBeAppLockSettings } from './appLockSettings'

export function BeAppProvider({ children }: { children: ReactNode }) {
  const appLockSettings = useBeAppLockSettings()
  const navigateToPrivacyPolicy = useNavigateToPrivacyPolicy()
  const clinic = useMemo(
    () => ({
      app: KivoBeApps.BeMobile,
      urlScheme: BE_URL_SCHEME,
      isOrientationEnabled: true,
      navigateToPrivacyPolicy,
    }),
    [navigateToPrivacyPolicy],
  )
  return (
    <EncryptionProvider>
      <ClinicConfigurationContext value={clinic}>
        <PinCodeLockScreenWrapper settings={appLockSettings}>{children}</PinCodeLockScreenWrapper>
      </ClinicConfigurationContext>
    </EncryptionProvider>
  )
}
