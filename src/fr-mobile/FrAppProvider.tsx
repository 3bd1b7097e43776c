/*
 * Wraps the French app's screens in what they share: encryption, the clinic's settings, the
 * walking challenge and the PIN lock. A feature flag and a navigation function are read here and
 * passed down with fixed values through `ClinicConfigurationContext`.
 */
import { useMemo, type ReactNode } from 'react'
import { KivoFrApps } from '@/api-sdk/core'
import { EncryptionProvider } from '@/encryption/EncryptionProvider'
import { ClinicConfigurationContext } from '@/shared/clinic/ClinicConfiguration'
import { useNavigateToPrivacyPolicy } from '@/shared/clinic/consent/useNavigateToPrivacyPolicy'
import { PinCodeLockScreenWrapper } from '@/shared/common-mobile/app-lock/PinCodeLockScreenWrapper'
import { FR_URL_SCHEME } from '@/shared/common-mobile/deep-links/supportedDeeplinks'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { FrWalkingChallengeContextProvider } from './dashboard/health/walk/FrWalkingChallengeContextProvider'
import { appLockSettings } from './appLockSettings'
import { consentRecord } from './consentRecord'
import { AppBadgeUpdater } from './notifications/AppBadgeUpdater'

export function FrAppProvider({ children }: { children: ReactNode }) {
  const isOrientationEnabled = useFeatureFlags().isEnabled('booking_orientation')
  const navigateToPrivacyPolicy = useNavigateToPrivacyPolicy()
  // A new object would make every reader of the context render again, so this one is kept until
  // the flag or the navigation function changes. Anything else that comes from a hook and is added
  // here must join the dependencies too.
  const clinic = useMemo(
    () => ({
      app: KivoFrApps.KivoInsurance,
      urlScheme: FR_URL_SCHEME,
      canJoinInAppCall: false,
      isOrientationEnabled,
      navigateToPrivacyPolicy,
      consentRecord,
    }),
    [isOrientationEnabled, navigateToPrivacyPolicy],
  )
  // `AppBadgeUpdater` sits beside the lock, not within it, so it is rendered whatever the lock
  // shows. From there it can't read the clinic's context.
  return (
    <EncryptionProvider>
      <ClinicConfigurationContext value={clinic}>
        <FrWalkingChallengeContextProvider>
          <PinCodeLockScreenWrapper settings={appLockSettings}>{children}</PinCodeLockScreenWrapper>
        </FrWalkingChallengeContextProvider>
      </ClinicConfigurationContext>
      <AppBadgeUpdater />
    </EncryptionProvider>
  )
}
