import type { HealthCoverage } from '@/api-sdk/fr/insurance/healthCoverage'
import { formatAmountWithCurrency } from '@/foundation/money'
import type { FrT } from '../../../typed'

export type HighlightedGuarantees = Record<
  'specialistOptam' | 'alternativeMedicine' | 'glasses' | 'dentalProsthesis' | 'privateRoom',
  { title: string; guarantee: string }
>

const DENTAL_PROSTHESES = [
  'DENTAL_PROSTHESIS',
  'DENTAL_PROSTHESIS_PANIER_MAITRISE',
  'DENTAL_PROSTHESIS_PANIER_LIBRE',
]

/** The five guarantees by which members compare a plan with its options, in words. */
export function getHighlightedGuarantees(coverage: HealthCoverage, t: FrT): HighlightedGuarantees {
  const find = (...codes: string[]) =>
    coverage.renderedGuarantees?.find(({ shortCode }) => codes.includes(shortCode))

  function entry(name: keyof HighlightedGuarantees, guarantee: string | null | undefined) {
    return {
      title: t(`frShared:highlightedGuarantees.${name}`),
      guarantee: guarantee || formatAmountWithCurrency(0),
    }
  }

  function describeSessions() {
    const { coverageRule: rule } =
      coverage.rawGuarantees?.find(({ shortCode }) => shortCode === 'ALTERNATIVE_MEDICINE') ?? {}
    const amount = rule?.maxReimbursementPerCareInEuros
    const count = rule?.countLimit
    return [
      amount && t('frShared:highlightedGuarantees.perSession', { amount: formatAmountWithCurrency(amount) }),
      count && t('frShared:highlightedGuarantees.perYear', { count }),
    ]
      .filter(Boolean)
      .join('\n')
  }

  const prosthesis = find(...DENTAL_PROSTHESES)
  return {
    specialistOptam: entry(
      'specialistOptam',
      find('SPECIALIST_OPTAM', 'SPECIALIST_NON_OPTAM')?.copyHighlight,
    ),
    alternativeMedicine: entry('alternativeMedicine', describeSessions()),
    glasses: entry('glasses', find('GLASSES_2_VERY_COMPLEX')?.copyHighlight),
    dentalProsthesis: entry(
      'dentalProsthesis',
      prosthesis?.templatedClaimNon100PcSante || prosthesis?.templatedClaimPanierMaitrise,
    ),
    privateRoom: entry('privateRoom', find('PRIVATE_ROOM')?.copyHighlight),
  }
}

/** The lines of a table that has one column for each record. */
export function getGuaranteesToDisplay(columns: HighlightedGuarantees[]) {
  const names = Object.keys(columns[0] ?? {}) as (keyof HighlightedGuarantees)[]
  return names.map((name) => ({
    id: name,
    title: columns[0]?.[name].title ?? '',
    columns: columns.map((record) => record[name].guarantee),
  }))
}
