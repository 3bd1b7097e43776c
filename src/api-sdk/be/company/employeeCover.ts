// What an employee's web pages show of their cover, beside the services that they share with the app.
import { Logger } from '@/foundation/logger'
import { forCurrentUser, query, url, type Id } from '../../core'

export const useCoverageHistoryQuery = query((userId: Id) => ({
  key: ['useCoverageHistoryQuery', { userId }],
  get: url<unknown[]>`/users/${userId}/coverage_history`,
  shape: ['unknown'],
  saved: false,
}))

/** For anybody of the family. */
export const useCurrentOrLastHealthCoverageQuery = query((userId: Id) => ({
  key: ['currentOrLastHealthCoverage', userId],
  get: url`/users/${userId}/current_or_last_health_coverage`,
}))

/** The modules of the contract that the family may have. */
export const useDependentsCoverageModuleQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['useDependentsCoverageModuleQuery', { userId }],
    get: url<unknown[]>`/users/${userId}/dependents/coverage_modules`,
    shape: ['unknown'],
    saved: false,
  })),
)

const KIVO_GREEN = 'G_1'

/** Begins the name of the member's plan, by which its table of cover is found. */
export const useHealthCurrentOrLastPlanBundlePrefixQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['healthCurrentOrLastPlanBundlePrefixQuery', { userId }],
    get: url<{ healthPlanBundlePrefix?: string | null }>`/users/${userId}/current_or_last_coverage`,
    shape: { 'healthPlanBundlePrefix?': 'string' },
    saved: false,
    pick({ healthPlanBundlePrefix }) {
      if (healthPlanBundlePrefix) return healthPlanBundlePrefix
      Logger.warn(
        'Showing the coverage table requires being enrolled or having being enrolled in the past in an health plan. Using Kivo Green as a fallback.',
      )
      return KIVO_GREEN
    },
  })),
)
