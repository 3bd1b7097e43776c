import { query, url } from '../core/endpoints'

/** What a consultation of one speciality costs. Amounts are in cents. */
export interface CareEstimatorConfiguration {
  /** The public scheme's reference price. */
  ssBase: number
  /** The average fee, by the keys of `HEALTH_PROFESSIONAL_SECTORS_BACKEND`. */
  fees: Record<string, number>
  /** What the plan pays up to, the public scheme's share included, in per cent of the base. */
  coverageOptam: number
  coverageNonOptam: number
}

/** By speciality id. A speciality without an entry can't be estimated. */
export const useCareEstimatorQuery = query(() => ({
  key: ['useCareEstimatorQuery', {}, 'careEstimatorQuery'],
  get: url<Record<string, CareEstimatorConfiguration>>`/care_estimator/configuration_by_executant_speciality`,
  shape: {
    '*': { ssBase: 'number', fees: { '*': 'number' }, coverageOptam: 'number', coverageNonOptam: 'number' },
  },
}))
