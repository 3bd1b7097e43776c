import type { TriageModality } from '@/shared/clinic/TriageItem'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink, type Target } from '../../../links/memberLink'

interface Routes {
  MedicalChat:
    | { defaultMessage?: string; modalitiesRestricted?: TriageModality[]; triageItemKeys?: string[] }
    | undefined
  TriageMedicalConversationModality: {
    triageItemKey: string
    modalities: TriageModality[]
    defaultMessage?: string
  }
  TriageMedicalConversationHealthInsurance: undefined
}

/** By way of the tab, so that going back leads there. */
const topic = (triageItemKey: string): Target => ({
  name: 'HealthTab',
  params: { redirectTo: 'triageForSpecialty', redirectToParams: { triageItemKey } },
})

export const triage: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    MedicalChat: () => import('./MedicalChatScreen'),
    TriageMedicalConversationModality: () => import('./ModalityScreen'),
    TriageMedicalConversationHealthInsurance: () => import('./HealthInsuranceScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    memberLink('medicalChatLink', '/medical-chat', ({ query }) => {
      const key = query.get('triage')
      return key ? topic(key) : { name: 'MedicalChat' }
    }),
    memberLink('smsClinicLink', '/sms/clinic', { name: 'MedicalChat' }),
    memberLink('coloriageLink', '/coloriage', { name: 'MedicalChat' }),
    memberLink('clinicMentalWellbeingLink', '/clinic/mental-wellbeing', topic('mental_wellbeing')),
    memberLink('eyewearOpticianLink', '/eyewear/optician', topic('optic')),
  ],
}
