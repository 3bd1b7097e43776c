import type { Id } from '@/api-sdk/core'
import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'

interface Person {
  insuranceProfileId: Id
}

interface Routes {
  /** `navigateTo` names edit screens to open on top of it, in order. */
  BeneficiaryProfile: Person & { navigateTo?: string[] }
  UpdateBeneficiaryProfile: Person
  UpdateBirthDate: Person
  UpdateChildIban: Person
  UpdateSsn: Person
  UpdateParentNumbers: Person
  UpdateAddress: { userId: Id }
  UpdateBeneficiarySettlementIban: { ibanOwnerUserId: string }
  SSNInfoModal: undefined
  DeleteBeneficiaryNotAllowedModal: { userId: Id; engagementEndDate?: string | null }
}

/** What was typed for one person must not be saved for another. */
const form = (load: LoadScreen) => ({
  load,
  getId: (person: Partial<Person & { userId: Id; ibanOwnerUserId: string }>) =>
    String(person.insuranceProfileId ?? person.userId ?? person.ibanOwnerUserId),
})

export const family: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    BeneficiaryProfile: () => import('./person/BeneficiaryProfileScreen'),
    UpdateBeneficiaryProfile: form(() => import('./editing/UpdateBeneficiaryProfileScreen')),
    UpdateBirthDate: form(() => import('./editing/UpdateBirthDateScreen')),
    UpdateChildIban: form(() => import('./editing/SettlementIbanScreen')),
    UpdateSsn: form(() => import('./editing/UpdateSsnScreen')),
    UpdateParentNumbers: form(() => import('./editing/UpdateParentNumbersScreen')),
    UpdateAddress: form(() => import('./editing/UpdateAddressScreen')),
    UpdateBeneficiarySettlementIban: form(() => import('./editing/SettlementIbanScreen')),
    SSNInfoModal: { load: () => import('./editing/SSNInfoModalScreen'), as: 'sheet' },
    DeleteBeneficiaryNotAllowedModal: () => import('./removal/DeleteBeneficiaryNotAllowedScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
