import type { ReactNode } from 'react'
import { consentRecord } from '@/fr-mobile/consentRecord'
import { ClinicConfigurationContext } from '@/shared/clinic/ClinicConfiguration'

const configuration = {
  app: 'test',
  urlScheme: 'kivomobile://',
  isOrientationEnabled: false,
  navigateToPrivacyPolicy() {},
  consentRecord,
}

/** The `Provider` of a test app whose screens ask for the health consents. */
export const ClinicProvider = ({ children }: { children: ReactNode }) => (
  <ClinicConfigurationContext value={configuration}>{children}</ClinicConfigurationContext>
)
