import { convertObjectKeysToSnakeCase, query, search, url, wholeList, type Id } from '../../core'
import type { BeneficiaryType } from '../enums/contracts'
import { simulatedHealthCostsShape, type SimulatedHealthCosts } from '../records/costs'

type MaybeId = Id | null | undefined

/** What is priced. The key tells the form, also while its value is still unknown. */
export type CostsSource =
  | { policyId: MaybeId }
  | { userId: MaybeId; userStateId: MaybeId }
  | { inviteToken: string | null | undefined }

function fieldsOf(source: CostsSource): Record<string, MaybeId> {
  if ('policyId' in source) return { policy_id: source.policyId }
  if ('userStateId' in source) return { user_id: source.userId, user_state_id: source.userStateId }
  if ('inviteToken' in source) return { invite_token: source.inviteToken }
  throw new Error('Invalid costsSource')
}

const rulesOf = (source: CostsSource) => ({
  ready: Object.values(fieldsOf(source)).every(Boolean),
  saved: 'inviteToken' in source ? (false as const) : undefined,
})

export interface PricingInputField {
  fieldType: string
  currentValue?: string | number | boolean | null
  /** For "children_age". Both ages are included. */
  ageRanges?: { min: number; max: number; currentCount: number }[] | null
  /** For "children_age": the first child who costs nothing. */
  nthChildrenFree?: number | null
  /** For "option": the numbers of those that the plan has, as texts. */
  optionNames?: string[] | null
}

export interface HealthPricingInputs {
  bundleVersion: string
  inputs: PricingInputField[]
}

export const useHealthPricingInputsQuery = query((costsSource: CostsSource, onDate?: string) => ({
  key: ['useHealthPricingInputsQuery', costsSource, { onDate }],
  get: search(url<HealthPricingInputs>`/health_pricing/inputs`, {
    ...fieldsOf(costsSource),
    on_date: onDate,
  }),
  shape: {
    bundleVersion: 'string',
    inputs: wholeList({
      fieldType: 'string',
      'ageRanges?': wholeList({ min: 'number', max: 'number', currentCount: 'number' }),
      'nthChildrenFree?': 'number',
      'optionNames?': wholeList('string'),
    }),
  },
  ...rulesOf(costsSource),
}))

export interface BeneficiarySpec {
  type: BeneficiaryType
  age: number
  primaryIsAlsaceMoselle?: boolean
  /** Absent to price the base alone. */
  policyOptionNumber?: number
}

export interface Simulation {
  costsSource: CostsSource
  /** People to price beyond those who are covered. */
  beneficiaries: BeneficiarySpec[]
  /** Whether those who are covered are priced too. */
  includeBeneficiaries: boolean
  onDate?: string
  monthlySalaryInCents?: number | null
  healthContractId?: Id
}

export const useSimulateHealthCostsQuery = query(({ costsSource, ...asked }: Simulation) => ({
  key: ['useSimulateHealthCostsQuery', costsSource, asked],
  get: url<SimulatedHealthCosts>`/health_pricing/simulation`,
  body: convertObjectKeysToSnakeCase({ ...fieldsOf(costsSource), ...asked }),
  shape: simulatedHealthCostsShape,
  ...rulesOf(costsSource),
}))
