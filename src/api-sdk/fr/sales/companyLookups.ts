// What is publicly known of a company, so that a prospect needn't type it: only sales pages ask for it.
import { convertObjectKeysToSnakeCase, filtered, query, url, type Id } from '../../core'

type Siren = string | null | undefined

interface LegalInfo {
  /** False when nobody knows the number. */
  success: boolean
  [field: string]: unknown
}

export const useCompanyInfoFromSirenQuery = query((siren: Siren) => ({
  key: ['companyInfoFromSirenQuery', { siren }, 'companyInfo'],
  get: url<LegalInfo>`/growth/legal-info/company/${siren}`,
  shape: { success: 'boolean', '*': 'unknown' },
  pick(company) {
    if (!company.success) throw Object.assign(new Error('Unknown company'), company)
    return company
  },
  saved: false,
  own: { retry: false },
}))

/** Which collective labour agreement (CCN) the company is likely to follow. */
export const useCompanyGuessCCNQuery = query((siren: Siren, companyInfo: object) => ({
  key: ['useCompanyGuessCCNQuery', siren],
  get: url`/growth/company/guess-ccn/${siren}`,
  body: convertObjectKeysToSnakeCase({ companyInfo }),
  check() {
    if (!siren) throw new Error('Siren is required')
  },
  rule: 'fixed',
}))

interface Franchise {
  franchiseId?: Id
  franchiseName?: string
}

/** The network of shops that a company belongs to. */
export const useFranchiseQuery = query(({ franchiseId, franchiseName }: Franchise) => ({
  key: ['franchise', { franchiseId, franchiseName }],
  get: filtered(franchiseId ? url`/franchises/${franchiseId}` : '/franchises', { name: franchiseName }),
  ready: Boolean(franchiseId || franchiseName),
}))
