import type { Id } from '@/api-sdk/core'
import { INSURANCE_PRODUCTS } from '@/api-sdk/es/enrollments'
import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'
import type { FamilyNews } from '@/shared/common-mobile/family/adding/feature'

interface Routes {
  Profile: FamilyNews | undefined
  /** The id of the person's entry in the family. */
  UserPersonalInfo: { dependentId: Id }
  UpdateFullName: { userId: Id }
  UpdateEmail: { userId: Id }
  UpdateAddress: { userId: Id }
  UpdatePartnerCivilStatus: { userId: Id }
  UserPersonalInsuranceDocumentsScreen: { enrollmentId: Id }
  UserInsuranceCertificateDocumentScreen: { enrollmentId: Id }
  UserIPIDDocumentScreen: { enrollmentId: Id }
  UserGeneralConditionsDocumentScreen: undefined
}

/** What was typed for one person must not be saved for another. */
const form = (load: LoadScreen) => ({ load, getId: ({ userId }: { userId: Id }) => String(userId) })
const paper = (load: LoadScreen) => ({ load, onlyWith: INSURANCE_PRODUCTS })

export const profile: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  routes: {
    Profile: { load: () => import('./UserProfileScreen'), aliases: ['UserProfile'] },
    UserPersonalInfo: () => import('./personal-info/UserPersonalInfoScreen'),
    UpdateFullName: form(() => import('./personal-info/UpdateFullNameScreen')),
    UpdateEmail: form(() => import('./personal-info/UpdateEmailScreen')),
    UpdateAddress: form(() => import('./personal-info/UpdateAddressScreen')),
    UpdatePartnerCivilStatus: form(() => import('./personal-info/UpdatePartnerCivilStatusScreen')),
    UserPersonalInsuranceDocumentsScreen: paper(
      () => import('./papers/UserPersonalInsuranceDocumentsScreen'),
    ),
    UserInsuranceCertificateDocumentScreen: paper(() => import('./papers/InsuranceCertificateScreen')),
    UserIPIDDocumentScreen: paper(() => import('./papers/IPIDScreen')),
    UserGeneralConditionsDocumentScreen: paper(() => import('./papers/GeneralConditionsScreen')),
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
