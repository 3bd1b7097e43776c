// A company's settings, for its administrators' web pages.
import { query, url, type Id } from '../../core'

/** Those of the account that the company belongs to. */
export const useAccountSettingsForCompanyQuery = query((companyId: Id) => ({
  key: ['accountSettings', { companyId }],
  get: url`/account_settings/company/${companyId}`,
  rule: 'fixed',
}))

export const useCompanySettingForCompanyQuery = query((companyId: Id, featureName: string) => ({
  key: ['companySettings', { companyId }, featureName],
  get: url`/company_settings/company/${companyId}?feature_name=${featureName}`,
}))

/** Whether the company's cover follows its establishments, which have a number (SIRET) each. */
export const useSiretBasedScopeStatusQuery = query((companyId: Id) => ({
  key: [{ companyId }, 'siret_based_scope_status'],
  get: url`/companies/${companyId}/siret_based_scope_status`,
}))

/** Establishments that seem to run their payroll without the program that the company has agreed on with us. */
export const useEntitiesNotUsingPayfitPartnerSuspicionQuery = query((companyId: Id) => ({
  key: ['entities_not_using_payfit_partner_suspicion', { companyId }],
  get: url`/companies/${companyId}/entities_not_using_payfit_partner_suspicion`,
}))
