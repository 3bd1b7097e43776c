// What the catalogue is written with. A block that has words of its own is a function of the language.
import type { CoverageCategoryEnum } from '../../categories'
import { waitingPeriodKeyOf } from '../../delays/delays'
import type {
  BlockOf,
  CatalogueLanguage,
  CoverageItem,
  CoverageItemBlock,
  InEachLanguage,
  NamedPaper,
  RatedCoverage,
} from '../coverageItem'

type Written = CoverageItemBlock | ((language: CatalogueLanguage) => CoverageItemBlock)

/** For each language: the title, then the keywords. */
interface Draft extends InEachLanguage<[title: string, ...keywords: string[]]> {
  visual: string
  isVisible?: CoverageItem['isVisible']
  blocks: Written[]
}

/** Gives the function that writes the items of a category. They are visible by its rule, unless they have their own. */
export const itemsOf =
  (category: CoverageCategoryEnum, usualRule: CoverageItem['isVisible']) =>
  ({ visual, isVisible = usualRule, blocks, ...names }: Draft) => {
    function contentIn(language: CatalogueLanguage) {
      const [title, ...searchKeywords] = names[language]
      const own = blocks.map((block) => (typeof block === 'function' ? block(language) : block))
      return { title, searchKeywords, blocks: own }
    }
    const content = { en: contentIn('en'), nl: contentIn('nl'), fr: contentIn('fr') }
    return { category, visual, isVisible, showInCoverageTable: true, content }
  }

const paragraph =
  (title: InEachLanguage) =>
  (markup: InEachLanguage): Written =>
  (language) => ({ type: 'paragraph', title: title[language], content: markup[language] })

export const covered = paragraph({
  en: 'What is covered?',
  nl: 'Wat is er gedekt?',
  fr: 'Ce qui est couvert',
})

/** For care that is left out as a whole. */
export const uncovered = paragraph({
  en: 'What is not covered?',
  nl: 'Wat is niet gedekt?',
  fr: 'Ce qui n’est pas couvert',
})

export const example = (coverageType: RatedCoverage): Written => ({
  type: 'reimbursementExample',
  coverageType,
})

export const limit = (...limitTypes: string[]): Written => ({ type: 'limit', limitTypes })

export const waitingPeriod = (category: Parameters<typeof waitingPeriodKeyOf>[0]): Written => ({
  type: 'waitingPeriod',
  content: waitingPeriodKeyOf(category),
})

type Accordion = BlockOf<'accordion'>
/** The endings of the text keys that begin in this way. */
type After<Start extends string, Key = Accordion['content']> = Key extends `${Start}${infer End}`
  ? End
  : never

export const notCovered = (what: After<'app:coverage.itemBlock.whatIsNotCovered.content.'>): Accordion => ({
  type: 'accordion',
  title: 'app:coverage.itemBlock.whatIsNotCovered.title',
  content: `app:coverage.itemBlock.whatIsNotCovered.content.${what}`,
})

type DocumentsNeeded = After<'app:coverage.itemBlock.documentsNeededToGetReimbursed.content.'>

/** What each text names, so that a claim has a place for it. */
const BESIDES_INVOICE: Record<DocumentsNeeded, readonly NamedPaper[]> = {
  bvac: [],
  hospitalizationInvoice: [],
  invoiceOnly: ['mutuality_document'],
  invoicePrescription: ['mutuality_document', 'prescription'],
  invoiceMutualityListingNoPrescription: ['mutuality_document'],
  invoiceMutualityListingPrescription: ['mutuality_document', 'prescription'],
}

export const documentsNeeded = (
  which: DocumentsNeeded,
  describedDocument?: Accordion['describedDocument'],
): Accordion => ({
  type: 'accordion',
  title: 'app:coverage.itemBlock.documentsNeededToGetReimbursed.title',
  content: `app:coverage.itemBlock.documentsNeededToGetReimbursed.content.${which}`,
  describedDocument,
  besidesInvoice: BESIDES_INVOICE[which],
})

export const invoiceOf = (
  who: After<'app:coverage.itemBlock.whatShouldAnInvoiceInclude.content.'>,
): Accordion => ({
  type: 'accordion',
  title: 'app:coverage.itemBlock.whatShouldAnInvoiceInclude.title',
  content: `app:coverage.itemBlock.whatShouldAnInvoiceInclude.content.${who}`,
  describedDocument: 'invoice',
})

export const whatIs = (document: 'mutuality' | 'quote' | 'dentalForm'): Accordion => ({
  type: 'accordion',
  title: `app:coverage.itemBlock.whatIs.${document}.title`,
  content: `app:coverage.itemBlock.whatIs.${document}.content`,
  describedDocument: document,
})

/** How all daily care ends: it shares one rate and one limit. */
export const dailyCareTerms = [example('daily_care'), limit('ambulatory')]

const recognised = [invoiceOf('NIHDIHealthProfessional'), whatIs('mutuality'), ...dailyCareTerms]

/** For care that the health fund pays a part of. */
export const withoutPrescription = [documentsNeeded('invoiceMutualityListingNoPrescription'), ...recognised]
export const withPrescription = [documentsNeeded('invoiceMutualityListingPrescription'), ...recognised]
