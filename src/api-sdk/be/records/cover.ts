import { orElse, orFalse, type FieldShapes } from '../../core/shape'

/** When the member's cover runs. Without a start there is none. */
export interface CoverageInfo {
  coverageStartDate: string | null
  coverageEndDate: string | null
  isOnboarded: boolean
}

export const coverageInfoShape: FieldShapes<CoverageInfo> = {
  'coverageStartDate?': 'string',
  'coverageEndDate?': 'string',
  // Only a clear "no" may tell a member that they aren't enrolled.
  isOnboarded: orElse('boolean', true),
}

export interface WaitingPeriod {
  endDate: string
  durationInMonths?: number | null
}

/** What one person is covered for. The rates are percentages. */
export interface HealthCoverage {
  dailyCare: boolean
  hospitalization: boolean
  dental: boolean
  severeIllness: boolean
  assistanceAbroad: boolean
  waitingPeriod: WaitingPeriod | null
  dailyCareRate: number | null
  hospitalizationRate: number | null
  dentalRate: number | null
  severeIllnessesRate: number | null
  /** What the person pays of a stay in a single room. */
  personalContributionInCents: number | null
  preHospitalizationDays: number | null
  postHospitalizationDays: number | null
}

export const healthCoverageShape: FieldShapes<HealthCoverage> = {
  dailyCare: orFalse,
  hospitalization: orFalse,
  dental: orFalse,
  severeIllness: orFalse,
  assistanceAbroad: orFalse,
  'waitingPeriod?': { endDate: 'string', 'durationInMonths?': 'number' },
  'dailyCareRate?': 'number',
  'hospitalizationRate?': 'number',
  'dentalRate?': 'number',
  'severeIllnessesRate?': 'number',
  'personalContributionInCents?': 'number',
  'preHospitalizationDays?': 'number',
  'postHospitalizationDays?': 'number',
}

/** A care act, as it counts against a limit. */
export interface LimitCareAct {
  id: number
  careActType: string
  startDate: string | null
  amountReimbursedByKivoInCents: number
}

export interface InsuranceLimit {
  limitType: string
  consumedAmountInCents: number | null
  effectiveLimitAmountInCents: number | null
  startDate: string | null
  endDate: string | null
  careActConsolidatedInfos: LimitCareAct[]
}

export const limitShape: FieldShapes<InsuranceLimit> = {
  limitType: 'string',
  'consumedAmountInCents?': 'number',
  'effectiveLimitAmountInCents?': 'number',
  'startDate?': 'string',
  'endDate?': 'string',
  careActConsolidatedInfos: orElse(
    [
      {
        id: 'number',
        careActType: 'string',
        'startDate?': 'string',
        amountReimbursedByKivoInCents: 'number',
      },
    ],
    [],
  ),
}
