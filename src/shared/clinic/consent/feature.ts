import type { Feature } from '@/shared/common-mobile/app/feature'
import type { HealthService } from './ConsentRecord'

interface Asking {
  /** From `useConsentCaller`: who hears the result, if anybody waits for it. */
  callerId?: string
  /** The consents that are asked for. No other is shown or changed. */
  services: readonly HealthService[]
}

export type OpenConsentSheet = (params: Asking) => void

interface Routes {
  HealthServicesConsent: {
    callerId: string
    canSkip?: boolean
    /** The clinic's consent is asked for too. */
    showClinic?: boolean
  }
  HealthServicesConsentModal: Asking
  HealthServicesConsentWithdrawModal: { service: HealthService }
  HealthServicesConsentDismissValidationModal: Asking
  HealthServicesConsentReminderModal: Pick<Asking, 'callerId'>
}

export const healthConsent: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthServicesConsent: () => import('./HealthServicesConsentScreen'),
    HealthServicesConsentModal: { load: () => import('./ConsentDetailsScreen'), as: 'sheet' },
    HealthServicesConsentWithdrawModal: { load: () => import('./WithdrawConsentScreen'), as: 'sheet' },
    HealthServicesConsentDismissValidationModal: {
      load: () => import('./ConfirmRefusalScreen'),
      as: 'sheet',
    },
    HealthServicesConsentReminderModal: { load: () => import('./ConsentReminderScreen'), as: 'sheet' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
