import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'

interface Routes {
  Telemedicine: undefined
  TriageMedicalConversationPrescription: undefined
}

export const telemedicine: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    Telemedicine: () => import('./TelemedicineScreen'),
    TriageMedicalConversationPrescription: () => import('./PrescriptionScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [memberLink('telemedicineLink', '/telemedicine', { name: 'Telemedicine' })],
}
