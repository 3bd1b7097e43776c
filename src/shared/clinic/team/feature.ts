import type { MedicalAdminSpecialty, MedicalConversationSpecialty } from '@/api-sdk/clinic/enums'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  MedicalTeamBySpecialty: { specialty?: MedicalAdminSpecialty } | undefined
  MedicalTeamForConversationSpecialty: { specialty: MedicalConversationSpecialty }
  MedicalAdminProfile: {
    medicalAdminId: string
    hideConversationButton?: boolean
    hideBookSessionButton?: boolean
    fallbackToTherapistListIfNotAvailable?: boolean
  }
}

export const medicalTeam: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    MedicalTeamBySpecialty: { load: () => import('./MedicalTeamBySpecialtyScreen'), in: 'Clinic' },
    MedicalTeamForConversationSpecialty: {
      load: () => import('./MedicalTeamForConversationSpecialtyScreen'),
      in: 'Clinic',
    },
    MedicalAdminProfile: {
      load: () => import('./profile/MedicalAdminProfileScreen'),
      in: 'Clinic',
      getId: ({ medicalAdminId }) => medicalAdminId,
    },
  },
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    es: () => import('./texts/es.json'),
    nl: () => import('./texts/nl.json'),
  },
}
