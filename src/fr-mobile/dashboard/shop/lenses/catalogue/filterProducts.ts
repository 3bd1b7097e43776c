/*
 * Decides which products the chosen filters leave. Values of one section widen the result and
 * sections narrow it: a product needs to match one chosen value in each section that has any.
 * Every section has its own test in `matches`, and `filterProducts` runs them and combines the
 * finds. A value that no test knows matches nothing, so it can empty the list but never fails.
 */
import {
  ContactLensProductType,
  type ContactLensFilters,
  type ContactLensProduct,
} from '@/api-sdk/fr/contactLenses'
import { Logger } from '@/foundation/logger'

export type FilterSection = keyof ContactLensFilters
/**
 * The order counts twice: the sheet shows its sections this way, and the first one with a chosen
 * value sets the order of the results.
 */
export const FILTER_SECTIONS = [
  'durations',
  'lensTypes',
  'labs',
  'models',
] as const satisfies readonly FilterSection[]
/**
 * Shared by the screens as the empty choice, so its arrays must not be changed in place.
 */
export const NO_FILTERS: ContactLensFilters = { durations: [], lensTypes: [], labs: [], models: [] }

export const countFilters = (filters: ContactLensFilters) =>
  FILTER_SECTIONS.reduce((count, section) => count + filters[section].length, 0)

const durations = new Map<string, string>([
  ['journalière', ContactLensProductType.ContactLensDaily],
  ['hebdomadaire', ContactLensProductType.ContactLensBiMonthly],
  ['mensuelle', ContactLensProductType.ContactLensMonthly],
])

/**
 * Case is ignored but accents are not, and a missing text is read as an empty one.
 */
const holds = (text: string | null | undefined, part: string) =>
  (text ?? '').toLowerCase().includes(part.toLowerCase())
/** Names come as "opale_et_fils". */
const holdsName = (text: string | null | undefined, value: string) => holds(text, value.replaceAll('_', ' '))

/**
 * Tested apart from multifocal, so a title that says both is found under either value.
 */
const isToric = ({ title }: ContactLensProduct) => holds(title, 'toric') || holds(title, 'astigmatism')
const isMultifocal = ({ title }: ContactLensProduct) => holds(title, 'multifocal')
/** Only its title tells what a lens corrects. */
const lensTypes = new Map<string, (product: ContactLensProduct) => boolean>([
  [
    'sphériques',
    (product) =>
      !isToric(product) && !isMultifocal(product) && !product.type.includes(ContactLensProductType.Solution),
  ],
  ['toriques', isToric],
  ['multifocales', isMultifocal],
])

/** The server names its values in French, whatever the app's language. */
const matches: Record<FilterSection, (product: ContactLensProduct, value: string) => boolean> = {
  // Without the check, an unknown duration would have no type to look for. 'annuelle' is such a
  // value and leaves no product.
  durations({ type }, value) {
    const wanted = durations.get(value)
    return wanted !== undefined && type.includes(wanted)
  },
  lensTypes: (product, value) => lensTypes.get(value)?.(product) ?? false,
  labs: ({ manufacturer }, value) => holdsName(manufacturer, value),
  models: ({ title }, value) => holdsName(title, value),
}

/** What matches a chosen value of every section that has one, in the order in which those were chosen. */
export function filterProducts(products: readonly ContactLensProduct[], filters: ContactLensFilters) {
  // Logged once for each unknown value at each call, before any product is looked at, so it shows
  // up even with an empty catalogue.
  for (const value of filters.lensTypes)
    if (!lensTypes.has(value)) Logger.error(`Unknown lens type: ${value}`)

  // One set for each section in use, filled value by value. A product that matches two values of a
  // section is kept once, at the place of the first.
  const [first, ...others] = FILTER_SECTIONS.filter((section) => filters[section].length > 0).map(
    (section) =>
      new Set(
        filters[section].flatMap((value) => products.filter((product) => matches[section](product, value))),
      ),
  )
  // The other sets only say yes or no, so the order is that of the first. With no filters the very
  // array that came in is returned, not a copy.
  return first ? [...first].filter((product) => others.every((found) => found.has(product))) : products
}
