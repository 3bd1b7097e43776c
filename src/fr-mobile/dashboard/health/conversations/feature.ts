import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'

interface Routes {
  MedicalChatConversations: undefined
  MedicalChatPhoneNumberFormModal: undefined
}

/** The campaign is in French only. The member replaces what stands between the quotes. */
const TRAVEL_QUESTION = [
  'Bonjour Docteur,',
  'Je prévois de partir en vacances à "destination" à partir du "date de départ" et pour "durée".',
  'Quelles sont vos recommandations médicales pour ce voyage ?',
  "Qu'est-ce que je ne dois pas oublier dans ma trousse de soins ?",
].join('\n')

export const medicalConversations: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    MedicalChatConversations: () => import('./MedicalChatConversationsScreen'),
    MedicalChatPhoneNumberFormModal: {
      load: () => import('./MedicalChatPhoneNumberFormScreen'),
      as: 'modal',
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    memberLink('summerAwarenessCampaignClinicLink', '/clinic/summer', {
      name: 'MedicalConversation',
      params: { specialty: 'general_medicine', topic: 'general_medicine', defaultMessage: TRAVEL_QUESTION },
    }),
  ],
}
