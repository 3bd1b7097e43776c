import { createContext, use } from 'react'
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

export const ClinicConfigurationContext = createContext<ClinicConfiguration | null>(null)

export function useClinicConfigurationContext() {
  const configuration = use(ClinicConfigurationContext)
  if (!configuration) throw new Error('Clinic feature is missing configuration context')
  return configuration
}
