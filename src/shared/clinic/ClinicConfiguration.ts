import { neededContext } from '@/foundation/neededContext'
import type { ConsentRecord } from './consent/ConsentRecord'

/** What a country app tells the clinic's screens about itself. */
export interface ClinicConfiguration {
  /** The app's id on the server. */
  app: string
  /** Ends in "://". A card check at the bank returns through it. */
  urlScheme: string
  isOrientationEnabled: boolean
  /** Without it, video sessions open in the browser. */
  canJoinInAppCall?: boolean
  navigateToPrivacyPolicy(): void
  /** For a country that mounts `healthConsent`. */
  consentRecord?: ConsentRecord
}

export const [ClinicConfigurationContext, useClinicConfigurationContext] = neededContext<ClinicConfiguration>(
  'Clinic feature is missing configuration context',
)
