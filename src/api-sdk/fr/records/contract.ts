import type { ContracteeType, LegacyContractType, PlanSegment } from '../enums/contracts'
import type { ContractPaymentMethod } from '../enums/payments'

/** The monthly prices of a contract. */
export interface ContractPrices {
  primaryPrice: number
  partnerPrice: number
  childPrice: number
  familyPrice: number
  nthChildrenFree: number | null
  ageBracket: string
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
  currentPlanId: number
  currentBundleVersion: string
  /** The employer's share, in percent. */
  currentParticipation: number | null
  baseParticipation: number | null
  /** The same shares as decimal texts. */
  currentParticipationPerBeneficiary: { primary: string; partner: string; children: string } | null
  currentCoverPartner: boolean
  currentCoverChildren: boolean
  hasAlsaceMoselle: boolean
  priceRules: ContractPrices | null
  alsaceMosellePriceRules?: ContractPrices | null
  hasUnpaidInvoices: boolean
  issuedDate?: string | null
  debitsSuspensionDate?: string | null
  paymentMethod?: ContractPaymentMethod | null
  forceNextAmendmentOn?: string | null
}

/** The prices of one age band. Those that end in "Surco" include the supplementary option. */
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
  emojiCode: string

  priceRules?: PriceRule[]
}

export interface InsuranceCompany {
  id: number
  name: string
  legacyContractsCount: number | null
  address?: { name: string | null; street: string; postalCode: string; city: string } | null
}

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
