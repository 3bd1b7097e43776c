import type { HealthCoverage } from '@/api-sdk/be/records/cover'
import type { BeTextKey } from '../../../typed'
import type { CoverageCategoryEnum } from '../categories'
import type { CoverageItemId } from './ids'

export type CatalogueLanguage = 'en' | 'nl' | 'fr'
export type InEachLanguage<Value = string> = Record<CatalogueLanguage, Value>

/** What a person, or an option of the plan, is covered for. */
export type CoverageFlags = Pick<
  HealthCoverage,
  'dailyCare' | 'hospitalization' | 'dental' | 'severeIllness' | 'assistanceAbroad'
>

export type DescribedDocument = 'invoice' | 'mutuality' | 'quote' | 'dentalForm'
export type NamedPaper = 'prescription' | 'mutuality_document'
export type RatedCoverage = 'hospitalization' | 'dental' | 'severe_illness' | 'daily_care'

export type CoverageItemBlock = {
  /** Without it, the block shows everywhere. */
  target?: 'mobile' | 'web'
} & (
  | { type: 'paragraph'; title: string; content: string }
  | {
      type: 'accordion'
      title: BeTextKey
      content: BeTextKey
      describedDocument?: DescribedDocument
      /** The other papers that the text tells to send. */
      besidesInvoice?: readonly NamedPaper[]
    }
  | { type: 'reimbursementExample'; coverageType: RatedCoverage }
  | { type: 'limit'; limitTypes: string[] }
  | { type: 'waitingPeriod'; content: BeTextKey }
  | { type: 'reimbursementFlow'; title: string; actions: 'requestApproval'[] }
  | {
      type: 'psychology'
      title: string
      paragraphs: { type: 'text' | 'intercom' | 'reimbursed'; value: string }[]
    }
)
export type BlockOf<Type extends CoverageItemBlock['type']> = Extract<CoverageItemBlock, { type: Type }>

export interface CoverageItemContent {
  title: string
  searchKeywords: string[]
  blocks: CoverageItemBlock[]
}

/** An item in the member's language. The catalogue holds its content in all three. */
export interface CoverageItem<Content = CoverageItemContent> {
  id: CoverageItemId
  category: CoverageCategoryEnum
  /** The search finds an item also without it. */
  showInCoverageTable: boolean
  /** An emoji. */
  visual: string
  isVisible?(coverage: CoverageFlags, hasDeclaredHospitalization: boolean): boolean
  content: Content
}

/** While the choice of flexible benefits is on hold the cover isn't settled, so nothing is hidden. */
export const filterVisible = <Item extends Pick<CoverageItem, 'isVisible'>>(
  items: Item[],
  coverage: CoverageFlags,
  hasDeclaredHospitalization = false,
  flexbenInfo?: { isFlexbenCoverageOnHold: boolean },
) =>
  flexbenInfo?.isFlexbenCoverageOnHold
    ? items
    : items.filter((item) => item.isVisible?.(coverage, hasDeclaredHospitalization) ?? true)

/** What an option of the plan would cover, from the names in its module. */
export const mapCoveragesToHealthCoverage = (coverages: readonly string[] = []): CoverageFlags => ({
  dailyCare: coverages.includes('daily_care') || coverages.includes('ambulatory'),
  hospitalization: coverages.includes('hospitalization'),
  dental: coverages.includes('dental'),
  severeIllness: coverages.includes('severe_illness'),
  assistanceAbroad: coverages.includes('hospitalization'),
})
