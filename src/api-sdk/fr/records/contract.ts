import { isDefined } from '@/foundation/isDefined'
import { orElse, orFalse, wholeList, type FieldShapes } from '../../core/shape'
import type { BeneficiaryType, ContracteeType, LegacyContractType, PlanSegment } from '../enums/contracts'
import type { ContractPaymentMethod } from '../enums/payments'

/** What each person costs a month, in cents: under a contract, or for one of its options. */
export interface ContractPrices {
  primaryPrice: number
  partnerPrice: number
  childPrice: number
  /** One price for the partner and all children together, which replaces theirs. */
  familyPrice: number | null
  /** The first child who costs nothing: with 3, two children pay. */
  nthChildrenFree: number | null
  /** "18_35" for young adults. */
  ageBracket?: string | null
}

/** As they arrive: `readPrices` makes them whole. */
export type ReceivedPrices = Omit<ContractPrices, 'partnerPrice' | 'childPrice'> & {
  partnerPrice?: number | null
  childPrice?: number | null
}

export const contractPricesShape: FieldShapes<ReceivedPrices> = {
  primaryPrice: 'number',
  'partnerPrice?': 'number',
  'childPrice?': 'number',
  'familyPrice?': 'number',
  'nthChildrenFree?': 'number',
  'ageBracket?': 'string',
}

/**
 * Where a family has one price, its members' own may be missing, and so may that of a partner who pays by age. Nothing if
 * another is: it isn't free.
 */
export function readPrices(
  prices: ReceivedPrices | null | undefined,
  partnerPaysByAge = false,
): ContractPrices | null {
  if (!prices) return null
  const { partnerPrice, childPrice, familyPrice } = prices
  const isWhole = isDefined(childPrice) && (isDefined(partnerPrice) || partnerPaysByAge)
  return isWhole || familyPrice
    ? { ...prices, partnerPrice: partnerPrice ?? 0, childPrice: childPrice ?? 0 }
    : null
}

/** The health contract of a company or an individual. */
export interface Contract {
  id: number
  contracteeType: ContracteeType
  status: string
  startDate: string
  endDate: string | null
  isActive: boolean
  isStarted: boolean
  isEnded: boolean
  isCancelled: boolean
  currentPlanId: number | null
  currentBundleVersion?: string | null
  /** The employer's share, in percent. */
  currentParticipation: number | null
  baseParticipation: number | null
  /** The same shares as decimal texts, where they differ by person. */
  currentParticipationPerBeneficiary: Partial<Record<BeneficiaryType, string | null>> | null
  currentCoverPartner: boolean
  currentCoverChildren: boolean
  hasAlsaceMoselle: boolean
  priceRules: ReceivedPrices | null
  alsaceMosellePriceRules?: ReceivedPrices | null
  hasUnpaidInvoices: boolean
  issuedDate?: string | null
  debitsSuspensionDate?: string | null
  paymentMethod?: ContractPaymentMethod | null
  forceNextAmendmentOn?: string | null
  /** The latest change to the contract, which has documents of its own. */
  currentAmendment?: { id: number } | null
}

export const contractShape: FieldShapes<Contract> = {
  id: 'number',
  contracteeType: 'string',
  status: orElse('string', ''),
  startDate: 'string',
  'endDate?': 'string',
  isActive: orFalse,
  isStarted: orFalse,
  isEnded: orFalse,
  isCancelled: orFalse,
  'currentPlanId?': 'number',
  'currentBundleVersion?': 'string',
  'currentParticipation?': 'number',
  'baseParticipation?': 'number',
  currentCoverPartner: orFalse,
  currentCoverChildren: orFalse,
  hasAlsaceMoselle: orFalse,
  'priceRules?': orElse(contractPricesShape, null),
  'alsaceMosellePriceRules?': orElse(contractPricesShape, null),
  hasUnpaidInvoices: orFalse,
  'issuedDate?': 'string',
  'debitsSuspensionDate?': 'string',
  'forceNextAmendmentOn?': 'string',
  'currentAmendment?': { id: 'number' },
}

/** A plan's prices for one age band, in cents a month. "Surco" is the part that pays for the supplementary cover. */
export interface PriceRule {
  id: number
  minAge: number | null
  maxAge: number | null
  primaryPrice: number | null
  primaryPriceSurco: number | null
  partnerPrice: number | null
  partnerPriceSurco: number | null
  childPrice: number | null
  childPriceSurco: number | null
  familyPrice?: number | null
  familyPriceSurco?: number | null
  nthChildrenFree?: number | null
}

export const priceRuleShape: FieldShapes<PriceRule> = {
  id: 'number',
  'minAge?': 'number',
  'maxAge?': 'number',
  'primaryPrice?': 'number',
  'primaryPriceSurco?': 'number',
  'partnerPrice?': 'number',
  'partnerPriceSurco?': 'number',
  'childPrice?': 'number',
  'childPriceSurco?': 'number',
  'familyPrice?': 'number',
  'familyPriceSurco?': 'number',
  'nthChildrenFree?': 'number',
}

export interface Plan {
  id: number
  name: string
  shortName: string
  displayName: string
  fullDisplayName: string
  bundleVersion: string
  product: string | null
  /** Empty for a company's plan, and for old individual ones. */
  segment: PlanSegment | ''
  numberOfOptions: number
  isIsoleFamillePricing: boolean
  nthChildrenFree: number | null
  minPrice: number | null
  /** Up to which age somebody can join. */
  maxEnrollmentAge?: number | null
  emojiCode: string

  priceRules?: PriceRule[]
}

export const planShape: FieldShapes<Plan> = {
  id: 'number',
  name: orElse('string', ''),
  shortName: orElse('string', ''),
  displayName: orElse('string', ''),
  fullDisplayName: orElse('string', ''),
  bundleVersion: 'string',
  'product?': 'string',
  segment: orElse('string', ''),
  numberOfOptions: orElse('number', 0),
  isIsoleFamillePricing: orFalse,
  'nthChildrenFree?': 'number',
  'minPrice?': 'number',
  'maxEnrollmentAge?': 'number',
  emojiCode: orElse('string', ''),
  'priceRules?': wholeList(priceRuleShape),
}

export interface InsuranceCompany {
  id: number
  name: string
  legacyContractsCount: number | null
  address?: { name: string | null; street: string; postalCode: string; city: string } | null
}

export const insuranceCompanyShape: FieldShapes<InsuranceCompany> = { id: 'number', name: 'string' }

/** The contract with a former insurer, which Kivo may cancel for its holder. */
export interface LegacyContract {
  id: number
  contracteeName: string | null
  contracteeType: ContracteeType
  contractType: LegacyContractType
  contractReference: string | null
  renewalDate: string | null
  cancellationStatus: string | null
  hasSignedCancellationLetter: boolean | null
  hasTerminationMandate: boolean
  insuranceCompanyId: number | null

  insuranceCompany?: InsuranceCompany | null
}
