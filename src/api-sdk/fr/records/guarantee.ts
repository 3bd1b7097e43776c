import { ifMissing, orElse, orFalse, wholeList, type FieldShapes } from '../../core/shape'
import type { GuaranteeBeneficiaryType, GuaranteeReimbursementType } from '../enums/guarantees'

/** A text in the guarantees' own markup. */
type Markup = string

const atTheEnd = orElse('number', Number.MAX_SAFE_INTEGER)

/** The figures arrive worded ("30 €"): show them, never parse them. */
export interface ReimbursementInfoEntry {
  type: GuaranteeReimbursementType
  order: number
  templatedClaim: string | null
  templatedClaimSubtitle?: string | null
  /** Of the estimate. */
  title?: string | null
  templatedAverageCost: string | null
  templatedAverageOutOfPocket: string | null
}

const reimbursementInfoShape: FieldShapes<ReimbursementInfoEntry> = {
  type: 'string',
  order: atTheEnd,
  'templatedClaim?': 'string',
  'templatedClaimSubtitle?': 'string',
  'title?': 'string',
  'templatedAverageCost?': 'string',
  'templatedAverageOutOfPocket?': 'string',
}

export interface SubGuarantee {
  title: string
  subTitle?: string | null
  shortCode: string
  beneficiaryType: GuaranteeBeneficiaryType
  orderInCoverageTable: number
  description?: Markup | null
  /** Stands in place of the amounts. */
  staticTemplatedClaim?: Markup | null
  staticTemplatedClaimAdditionalInfo?: Markup | null
  reimbursementInfo: ReimbursementInfoEntry[]
}

const subGuaranteeShape: FieldShapes<SubGuarantee> = {
  title: 'string',
  'subTitle?': 'string',
  shortCode: orElse('string', ''),
  beneficiaryType: 'string',
  orderInCoverageTable: atTheEnd,
  'description?': 'string',
  'staticTemplatedClaim?': 'string',
  'staticTemplatedClaimAdditionalInfo?': 'string',
  reimbursementInfo: ifMissing(wholeList(reimbursementInfoShape), []),
}

interface Guarantee {
  name: string
  shortCode: string
  title: string
  emojis: string[]
  /** The name of its category. With an unknown one, only the search finds it. */
  coverageTablePart: string
  /** Found by the search, but listed in no category. */
  searchOnly: boolean
  searchKeywords: string[]
  orderInCoverageTable: number
}

const guaranteeShape: FieldShapes<Guarantee> = {
  name: orElse('string', ''),
  shortCode: 'string',
  title: 'string',
  emojis: orElse(['string'], []),
  coverageTablePart: orElse('string', ''),
  searchOnly: orFalse,
  searchKeywords: orElse(['string'], []),
  orderInCoverageTable: atTheEnd,
}

export interface HealthGuaranteeV2 extends Guarantee {
  subTitle?: Markup | null
  /** The name of its group inside the category. */
  aggregatedNameInCoverageTablePart?: string | null
  subGuarantees: SubGuarantee[]
  helpText?: string | null
  isReimbursedBySecu: boolean
  isReimbursedBySecuOrKivo: boolean
  kivoLink?: { linkText: string; filterTag: string; subtitle: string } | null
  cta?: { shortCode: string }[] | null
}

export const healthGuaranteeV2Shape: FieldShapes<HealthGuaranteeV2> = {
  ...guaranteeShape,
  'subTitle?': 'string',
  'aggregatedNameInCoverageTablePart?': 'string',
  subGuarantees: wholeList(subGuaranteeShape),
  'helpText?': 'string',
  isReimbursedBySecu: 'boolean',
  isReimbursedBySecuOrKivo: 'boolean',
  'kivoLink?': orElse({ linkText: 'string', filterTag: 'string', subtitle: 'string' }, null),
  'cta?': orElse([{ shortCode: 'string' }], null),
}

/** The first version of the record, with one claim for each kind of provider. */
export interface HealthGuarantee extends Guarantee {
  remainingUsageCodes?: string[] | null
  /** The claim in a few words, to compare plans by. */
  copyHighlight?: string | null
  /** Beside a claim outside OPTAM, the one inside it. */
  templatedClaim?: Markup | null
  templatedClaimNonOptam?: Markup | null
  templatedClaim100PcSante?: Markup | null
  templatedClaimNon100PcSante?: Markup | null
  templatedClaimConventionne?: Markup | null
  templatedClaimNonConventionne?: Markup | null
  templatedClaimPanierMaitrise?: Markup | null
  templatedClaimPanierLibre?: Markup | null
  templatedSsClaim?: Markup | null
  templatedSsClaimNonOptam?: Markup | null
}

export const healthGuaranteeShape: FieldShapes<HealthGuarantee> = {
  ...guaranteeShape,
  'remainingUsageCodes?': ['string'],
  'copyHighlight?': 'string',
  'templatedClaim?': 'string',
  'templatedClaimNonOptam?': 'string',
  'templatedClaim100PcSante?': 'string',
  'templatedClaimNon100PcSante?': 'string',
  'templatedClaimConventionne?': 'string',
  'templatedClaimNonConventionne?': 'string',
  'templatedClaimPanierMaitrise?': 'string',
  'templatedClaimPanierLibre?': 'string',
  'templatedSsClaim?': 'string',
  'templatedSsClaimNonOptam?': 'string',
}

/** The figures behind a guarantee of the first version. */
export interface RawGuarantee {
  shortCode: string
  coverageRule: { maxReimbursementPerCareInEuros?: number | null; countLimit?: number | null } | null
}

export const rawGuaranteeShape: FieldShapes<RawGuarantee> = {
  shortCode: 'string',
  'coverageRule?': { 'maxReimbursementPerCareInEuros?': 'number', 'countLimit?': 'number' },
}
