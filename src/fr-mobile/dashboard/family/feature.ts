import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'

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
  UpdateAddress: { userId: Id }
  UpdateBeneficiarySettlementIban: { ibanOwnerUserId: string }
  SSNInfoModal: undefined
  DeleteBeneficiaryNotAllowedModal: { userId: Id; engagementEndDate?: string | null }
}

export const family: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    BeneficiaryProfile: () => import('./person/BeneficiaryProfileScreen'),
    UpdateBeneficiaryProfile: () => import('./editing/UpdateBeneficiaryProfileScreen'),
    UpdateBirthDate: () => import('./editing/UpdateBirthDateScreen'),
    UpdateChildIban: () => import('./editing/UpdateChildIbanScreen'),
    UpdateSsn: () => import('./editing/UpdateSsnScreen'),
    UpdateAddress: () => import('./editing/UpdateAddressScreen'),
    UpdateBeneficiarySettlementIban: () => import('./editing/UpdateBeneficiarySettlementIbanScreen'),
    SSNInfoModal: { load: () => import('./editing/SSNInfoModalScreen'), as: 'sheet' },
    DeleteBeneficiaryNotAllowedModal: () => import('./removal/DeleteBeneficiaryNotAllowedScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
