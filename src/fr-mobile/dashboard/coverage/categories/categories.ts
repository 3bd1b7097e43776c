import { ALTERNATIVE_MEDICINE_COVERAGE_PART } from '@/api-sdk/fr/enums/guarantees'
import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import type { IconName } from '@/design-system'
import type { FrT } from '../../../typed'

export interface CoverageCategory {
  /** What guarantees point to by their `coverageTablePart`. */
  name: string
  title: string
  subtitle: string
  icon: IconName
  iconVariant: string
}

type Guarantees = readonly HealthGuaranteeV2[]

export const COVERAGE_CATEGORY_NAMES = [
  'medical',
  'hospital',
  'optic',
  'dentist',
  'assistance',
  'other',
  ALTERNATIVE_MEDICINE_COVERAGE_PART,
]

export const inTableOrder = <Item extends { orderInCoverageTable: number }>(items: readonly Item[]) =>
  [...items].sort((a, b) => a.orderInCoverageTable - b.orderInCoverageTable)

export const listedIn = (name: string, guarantees: Guarantees = []) =>
  guarantees.filter(({ coverageTablePart, searchOnly }) => coverageTablePart === name && !searchOnly)

export const alternativeMedicineOf = (guarantees?: Guarantees) =>
  listedIn(ALTERNATIVE_MEDICINE_COVERAGE_PART, guarantees)

/** Plans differ in the practices that they cover, so its subtitle names the first of them. */
export function getAlternativeMedicineCategory(practices: Guarantees, t: FrT): CoverageCategory {
  const names = practices
    .slice(0, 2)
    .map(({ title }) => title.toLowerCase())
    .join(', ')
  return {
    name: ALTERNATIVE_MEDICINE_COVERAGE_PART,
    title: t('coverageTable:coverageCategoryListScreen.category.alternativeMedicine.title'),
    subtitle: `${names.charAt(0).toUpperCase()}${names.slice(1)}${practices.length > 2 ? '…' : ''}`,
    icon: 'Lotus',
    iconVariant: 'green-to-blue',
  }
}

type TextName = 'routineCare' | 'hospitalization' | 'optics' | 'dentist' | 'assistance' | 'other'

/** The categories that hold a guarantee, in the order in which they show. */
export function getCoverageCategories(guarantees: Guarantees, t: FrT) {
  const category = (name: string, text: TextName, icon: IconName, iconVariant: string): CoverageCategory => ({
    name,
    title: t(`coverageTable:coverageCategoryListScreen.category.${text}.title`),
    subtitle: t(`coverageTable:coverageCategoryListScreen.category.${text}.subtitle`),
    icon,
    iconVariant,
  })
  return [
    category('medical', 'routineCare', 'Books', 'blue-to-pink'),
    category('hospital', 'hospitalization', 'Hospital', 'yellow-to-orange'),
    category('optic', 'optics', 'Glasses', 'pink-to-blue'),
    category('dentist', 'dentist', 'Tooth', 'yellow-to-green'),
    category('assistance', 'assistance', 'Lifebuoy', 'orange-to-purple'),
    getAlternativeMedicineCategory(alternativeMedicineOf(guarantees), t),
    category('other', 'other', 'Books', 'green-to-blue'),
  ].filter(({ name }) => guarantees.some(({ coverageTablePart }) => coverageTablePart === name))
}

/** First those that stand alone, in table order. Then each group, where its first member stands, from A to Z. */
export function groupGuarantees(guarantees: Guarantees) {
  const sorted = inTableOrder(guarantees)
  const groupOf = (guarantee: HealthGuaranteeV2) => guarantee.aggregatedNameInCoverageTablePart ?? ''
  const membersOf = (title: string) => sorted.filter((guarantee) => groupOf(guarantee) === title)
  const groups = [...new Set(sorted.map(groupOf))].filter(Boolean).map((title) => ({
    title,
    items: membersOf(title).sort((a, b) => a.title.localeCompare(b.title)),
  }))
  return [{ title: '', items: membersOf('') }, ...groups].filter(({ items }) => items.length > 0)
}
