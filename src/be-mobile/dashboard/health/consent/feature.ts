import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'

export const HealthServices = { VideoConsultation: 'videoConsultation', MedicalChat: 'medicalChat' } as const
export type HealthServices = (typeof HealthServices)[keyof typeof HealthServices]

interface Routes {
  HealthConsentNoticeModal: { userId: Id }
  /** `raisedBy` names the screen below, which a member who declines leaves too. */
  WeValuePrivacyConsentNoticeModal: { healthService: HealthServices; raisedBy?: string }
}

export const consentNotices: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: {
    HealthConsentNoticeModal: { load: () => import('./HealthConsentNoticeScreen'), as: 'sheet' },
    WeValuePrivacyConsentNoticeModal: { load: () => import('./PrivacyNoticeScreen'), as: 'sheet' },
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}
