import { sampleRoutes } from '@test/routes/samples'
import { healthConsent } from './feature'

const asking = { callerId: 'nobody', services: ['prevention', 'clinic'] } as const

export const samples = sampleRoutes(
  healthConsent,
  {
    HealthServicesConsent: { callerId: 'nobody', showClinic: true, canSkip: true },
    HealthServicesConsentModal: asking,
    HealthServicesConsentWithdrawModal: { service: 'prevention' },
    HealthServicesConsentDismissValidationModal: asking,
    HealthServicesConsentReminderModal: { callerId: 'nobody' },
  },
  { member: 140 },
)
