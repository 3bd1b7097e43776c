import { orElse, orFalse, wholeList, type FieldShapes } from '../../core/shape'

/** A set of covers that a dependent can have, with its full monthly prices in cents. */
export interface PresentModule {
  name?: string
  /** "hospitalization", "ambulatory", "daily_care", "dental" and others. */
  coverages: string[]
  partnerPrice: number
  childPrice: number
}

/** One to choose, which is done by its name. */
export interface CoverageModule extends PresentModule {
  name: string
}

const presentModuleShape: FieldShapes<PresentModule> = {
  'name?': 'string',
  coverages: wholeList('string'),
  partnerPrice: 'number',
  childPrice: 'number',
}
const coverageModuleShape: FieldShapes<CoverageModule> = { ...presentModuleShape, name: 'string' }

/** Who joins more than `thresholdMonths` after the member waits `durationMonths` for their cover. */
export interface AffiliationDelay {
  thresholdMonths: number
  durationMonths: number
  newDependentCoverageStartDate?: string | null
}

/** Prices are cents a month. A participation is the employer's share: a percentage, or cents when the schema says "cents". */
export interface BeContractInfo {
  /** Missing for a member without an employer's contract. */
  companyName: string | null
  participationSchema: string | null
  primaryPrice: number | null
  primaryParticipation: number | null
  partnerPrice: number | null
  partnerParticipation: number | null
  childPrice: number | null
  childParticipation: number | null
  affiliationDelay: AffiliationDelay | null
  dependentCoverageModule: PresentModule | null
  additionalCoverageModules: CoverageModule[]
}

export const contractInfoShape: FieldShapes<BeContractInfo> = {
  'companyName?': 'string',
  'participationSchema?': 'string',
  'primaryPrice?': 'number',
  'primaryParticipation?': 'number',
  'partnerPrice?': 'number',
  'partnerParticipation?': 'number',
  'childPrice?': 'number',
  'childParticipation?': 'number',
  'affiliationDelay?': {
    thresholdMonths: 'number',
    durationMonths: 'number',
    'newDependentCoverageStartDate?': 'string',
  },
  'dependentCoverageModule?': presentModuleShape,
  additionalCoverageModules: orElse([coverageModuleShape], []),
}

/** A cover that was chosen with the employer's provider of flexible benefits. */
export interface FlexbenCoverage {
  coverageModuleName: string
  dailyCare: boolean
  hospitalization: boolean
  dental: boolean
  ambulatoryYearlyLimitCents?: number | null
}

export const flexbenCoverageShape: FieldShapes<FlexbenCoverage> = {
  coverageModuleName: 'string',
  dailyCare: orFalse,
  hospitalization: orFalse,
  dental: orFalse,
  'ambulatoryYearlyLimitCents?': 'number',
}

export interface FlexbenStatus {
  /** The chosen covers have yet to be linked to people. */
  flexbenChoiceLinkingNeeded: boolean
  flexbenChoiceLinkingAllowed: boolean
  flexbenProviderName: string
  policyPrimaryUserFirstName: string
  primaryCoverage: FlexbenCoverage
  chosenCoverages: { adults: FlexbenCoverage[]; children: FlexbenCoverage[] }
  remainingAdults: number
  remainingChildren: number
}

export const flexbenStatusShape: FieldShapes<FlexbenStatus> = {
  flexbenChoiceLinkingNeeded: orFalse,
  flexbenChoiceLinkingAllowed: orFalse,
  flexbenProviderName: 'string',
  policyPrimaryUserFirstName: 'string',
  primaryCoverage: flexbenCoverageShape,
  chosenCoverages: { adults: wholeList(flexbenCoverageShape), children: wholeList(flexbenCoverageShape) },
  remainingAdults: 'number',
  remainingChildren: 'number',
}
