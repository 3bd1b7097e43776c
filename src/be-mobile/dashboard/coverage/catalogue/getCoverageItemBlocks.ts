/*
 * Turns an item's content into the blocks for one person: it keeps those meant for the target,
 * then adds or fills in a paragraph for certain ids.
 */
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import type { CatalogueLanguage, CoverageItem, CoverageItemBlock, InEachLanguage } from './coverageItem'
import type { CoverageItemId } from './ids'

const WITH_CONTRIBUTION: CoverageItemId[] = [
  'hospitalDoctorsAndHonoraryFees',
  'roomCosts',
  'roomingInOfAParent',
  'childbirth',
  'hospitalization',
]

const personalContribution: InEachLanguage = {
  en: '<p>If you opt for a <strong>single room</strong>, we will deduct a <strong>yearly personal contribution of {amount_in_euros}</strong>.</p>',
  nl: '<p>Als je een <strong>eenpersoonskamer kiest</strong>, rekenen we een <strong>jaarlijkse persoonlijke bijdrage van {amount_in_euros}</strong>.</p>',
  fr: '<p>Si vous choisissez une <strong>chambre individuelle</strong>, nous déduirons une <strong>contribution personnelle annuelle de {amount_in_euros}</strong>.</p>',
}

/** The blocks of an item with one person's figures filled in. The catalogue itself stays as it is. */
export function getCoverageItemBlocks(
  { id, content }: Pick<CoverageItem, 'id' | 'content'>,
  language: CatalogueLanguage,
  personalContributionInCents: number,
  preHospitalizationDays: number,
  postHospitalizationDays: number,
  target: CoverageItemBlock['target'] = 'mobile',
) {
  // filter returns a new array, so the splice and the assignment below change this list and not
  // the item's own.
  const blocks = content.blocks.filter((block) => !block.target || block.target === target)
  const [first] = blocks

  if (WITH_CONTRIBUTION.includes(id) && personalContributionInCents > 0) {
    const amount = formatCentsAmountWithCurrency(personalContributionInCents)
    const words = personalContribution[language].replace('{amount_in_euros}', amount)
    // Index 1 puts the paragraph right after the opening block, ahead of any exclusions and terms.
    blocks.splice(1, 0, { type: 'paragraph', title: '', content: words })
  }
  if (id === 'medicalExpensesBeforeAndAfterHospitalization' && first?.type === 'paragraph') {
    // A string pattern replaces the first occurrence only, so a text can use each placeholder
    // once. With 30 and 90, the English text reads "30 days before" until "90 days after".
    const words = first.content
      .replace('{preHospitalizationDays}', String(preHospitalizationDays))
      .replace('{postHospitalizationDays}', String(postHospitalizationDays))
    // The block is still the item's own object, so it's copied; writing to it would lose the
    // placeholders for the next call.
    blocks[0] = { ...first, content: words }
  }
  return blocks
}
