import { sampleRoutes } from '@test/routes/samples'
import { consentNotices } from './feature'

export const samples = sampleRoutes(consentNotices, {
  HealthConsentNoticeModal: { userId: 2101 },
  WeValuePrivacyConsentNoticeModal: { healthService: 'videoConsultation' },
})
