import { INSURANCE_PRODUCTS } from '@/api-sdk/es/enrollments'
import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'
import type { FamilyNews } from '@/shared/common-mobile/family/adding/feature'

// The answers are in the flow's context.
interface Routes {
  AddDependent: undefined
  AddDependentHome: undefined
  AddDependentConditions: undefined
  AddDependentGender: undefined
  AddDependentName: undefined
  AddDependentBirthDate: undefined
  AddDependentNIF: undefined
  AddPartnerDependentCivilStatus: undefined
  AddDependentConfirmation: undefined
  /** Hands its parameters on to the profile. */
  DependentInvite: FamilyNews | undefined
}

/** Only a health cover can be shared with the family. */
const withCover = (load: LoadScreen) => ({ load, onlyWith: INSURANCE_PRODUCTS })
const step = (load: LoadScreen) => ({ load, in: 'AddDependent' })

export const family: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  routes: {
    AddDependent: withCover(() => import('./AddDependentNavigator')),
    AddDependentHome: step(() => import('./HomeScreen')),
    AddDependentConditions: step(() => import('./ConditionsScreen')),
    AddDependentGender: step(() => import('./GenderScreen')),
    AddDependentName: step(() => import('./NameScreen')),
    AddDependentBirthDate: step(() => import('./BirthDateScreen')),
    AddDependentNIF: step(() => import('./NIFScreen')),
    AddPartnerDependentCivilStatus: step(() => import('./CivilStatusScreen')),
    AddDependentConfirmation: step(() => import('./ConfirmationScreen')),
    DependentInvite: withCover(() => import('./DependentInviteScreen')),
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
