import type { Id } from '../../core/url'
import { baseAction } from './kit'

export const userSyncAction = baseAction('kivo-web/user/SYNC')
export const userUpdateAction = baseAction('kivo-web/user/UPDATE')

export const insuranceProfileSyncAction = baseAction('kivo-web/insuranceProfile/SYNC')
export const insuranceProfileUpdateAction = baseAction('kivo-web/insuranceProfile/UPDATE')

// These take enrollments, with the insurance profile and its user embedded.
export const beneficiariesSyncAction = baseAction('kivo-web/beneficiaries/SYNC')
export const beneficiarySyncAction = baseAction('kivo-web/beneficiaries/SYNC_ONE')
export const beneficiariesAddAction = baseAction('kivo-web/beneficiaries/UPDATE')

export interface ProfileUpdate {
  insuranceProfileId: Id
  update: object
}
export const beneficiariesUpdateByIpIdAction = baseAction<ProfileUpdate>(
  'kivo-web/beneficiaries/UPDATE_BY_IP_ID',
)
export const beneficiariesAddAttestationAction = baseAction('kivo-web/insuranceDocuments/attestation/ADD')

export interface TpCardUpdate {
  insuranceProfileId: Id
  tpCard?: object
}
export const tpCardSyncAction = baseAction('kivo-web/tpCard/SYNC')
export const tpCardUpdateAction = baseAction<TpCardUpdate>('kivo-web/tpCard/UPDATE')

export const insuranceDocumentsPublicSyncAction = baseAction('kivo-web/insuranceDocumentsPublic/SYNC')
export const insuranceDocumentsPublicAddAction = baseAction('kivo-web/insuranceDocumentsPublic/ADD')
export const insuranceDocumentsPublicDeleteAction = baseAction<Id>('kivo-web/insuranceDocumentsPublic/DELETE')

export const policySyncAction = baseAction('kivo-web/policy/SYNC')
export const companySyncAction = baseAction('kivo-web/company/SYNC')
export const insuranceCompaniesSyncAction = baseAction('kivo-web/insuranceCompanies/SYNC')
export const individualContractSyncAction = baseAction('kivo-web/individualContract/SYNC')
export const individualPriceRulesSyncAction = baseAction('kivo-web/individualPriceRules/SYNC')
export const individualAddressSyncAction = baseAction('kivo-web/individualAddress/SYNC')
export const individualAddressUpdateAction = baseAction('kivo-web/individualAddress/UPDATE')
