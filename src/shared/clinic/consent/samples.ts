import { sampleRoutes } from '@test/routes/samples'
import { healthConsent } from './feature'

const asking = { callerId: 'nobody', showClinic: true }

export const samples = sampleRoutes(
  healthConsent,
  {
    HealthServicesConsent: { ...asking, canSkip: true },
    HealthServicesConsentModal: asking,
    HealthServicesConsentWithdrawModal: { service: 'prevention' },
    HealthServicesConsentDismissValidationModal: asking,
    HealthServicesConsentReminderModal: { callerId: 'nobody' },
  },
  { member: 140 },
)
