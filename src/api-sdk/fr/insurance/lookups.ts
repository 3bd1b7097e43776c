import { convertObjectKeysToSnakeCase, orElse, orNull, query, search, url, type Id } from '../../core'
import type { IdCheckStatus } from '../enums/members'
import type { OverpaymentSeverity } from '../enums/overpayments'
import { QueryKeyTag } from '../keys'
import { insuranceCompanyShape, type InsuranceCompany } from '../records/contract'
import { insuranceCompaniesSyncAction } from '../store/resources'

/** Both forms share one entry, which holds the later answer. */
export const useCarePolicyQuery = query((userId: Id, noLastNameObfuscation?: boolean) => ({
  key: ['useCarePolicyQuery', 'carePolicy', { userId }],
  get: search(url`/users/${userId}/care`, { no_last_name_obfuscation: noLastNameObfuscation || null }),
}))

export interface ExtraPrivacySettings {
  displayForbidsChildrenIbanEdition: boolean
  displayForbidsAddressEdition: boolean
}

export const useCanDisplayExtraSettingsQuery = query((insuranceProfileId: Id) => ({
  key: ['privacy', { insuranceProfileId }, 'canDisplayExtraSettings'],
  get: url<ExtraPrivacySettings>`/privacy/${insuranceProfileId}/can_display_extra_settings`,
  shape: { displayForbidsChildrenIbanEdition: 'boolean', displayForbidsAddressEdition: 'boolean' },
}))

export const useIsUserAllowedToEditAddressQuery = query((userId: Id) => ({
  key: [{ userId }, 'isUserAllowedToEditAddress'],
  get: url<boolean>`/users/${userId}/is_user_allowed_to_edit_address`,
  shape: 'boolean',
}))

export const useUserIdVerificationQuery = query((userId: Id) => ({
  key: ['useUserIdVerificationQuery', { userId }],
  get: url<{ status: IdCheckStatus }>`/users/${userId}/id_verification`,
  shape: { status: 'string' },
  rule: 'fixed',
}))

export const useUserOverpaymentSeverityQuery = query((userId: Id) => ({
  key: ['overpaymentSeverityQuery', { userId }],
  get: url<{ severity: OverpaymentSeverity | null }>`/users/${userId}/overpayment_severity`,
  expands: ['overpayment_severity'],
  shape: { 'severity?': 'string' },
  pick: (answer) => answer.severity,
  pickedShape: orNull('string'),
}))

export const useInsuranceCompaniesQuery = query(() => ({
  key: [QueryKeyTag.InsuranceApi, 'insuranceCompanies', 'all'],
  get: url<InsuranceCompany[]>`/insurance_companies`,
  shape: orElse([insuranceCompanyShape], []),
  feed: (insurers, { dispatch }) =>
    dispatch(insuranceCompaniesSyncAction(convertObjectKeysToSnakeCase(insurers))),
}))

export const useInsuranceManagersQuery = query(() => ({
  key: [QueryKeyTag.InsuranceApi, 'insuranceManagers', 'all'],
  get: url<unknown[]>`/insurance_managers`,
  shape: ['unknown'],
}))

export const useInsurerQuery = query((insurerName?: string | null) => ({
  key: ['useInsurerQuery', { insurerName }, 'Insurer'],
  get: url`/insurer/${insurerName}`,
}))

export const useMtDmtQuery = query(() => ({
  key: ['useMtDmtQuery'],
  get: url<unknown[]>`/mt_dmt/all`,
  shape: ['unknown'],
}))
