import type {
  GuaranteeBeneficiaryType,
  GuaranteeReimbursementType,
} from '../../../src/api-sdk/fr/enums/guarantees'
import type { ReimbursementInfoEntry } from '../../../src/api-sdk/fr/records/guarantee'

export interface Edition {
  language: 'fr' | 'en'
  /** The option's number, 0 for the plan without one. */
  option: number
}

export type Amount = Omit<ReimbursementInfoEntry, 'order'>

export interface SubDraft {
  title: string
  subTitle?: string
  /** Follows the guarantee's own code. */
  code?: string
  who?: GuaranteeBeneficiaryType
  amounts?: Amount[]
  description?: string
  /** Words in place of amounts. */
  claim?: string
  more?: string
}

export interface Draft {
  code: string
  emoji: string
  title: string
  /** Without it, the first amount is told. */
  summary?: string
  /** In both languages, with commas between them. */
  keywords: string
  group?: string
  /** The per cent of its base that the public scheme pays. */
  secu?: number
  isCovered?: boolean
  searchOnly?: boolean
  /** The tag of the map. */
  map?: string
  help?: string[]
  helpText?: string
  usage?: string
  subs: SubDraft[]
}

/** Writes the sample plan in one language, with one of its options or without. Sums are in euros. */
export function createPen({ language, option }: Edition) {
  const say = (fr: string, en: string) => (language === 'fr' ? fr.replace(/ ([:?!%€])/g, '\u00a0$1') : en)
  /** The second option adds as much again as the first, unless that would pass a limit. */
  const level = (base: number, first: number, second = 2 * first - base) =>
    [base, first, second][option] ?? base

  function euros(sum: number) {
    const figure = sum.toFixed(2).replace('.00', '')
    const grouped = (text: string, separator: string) => text.replace(/\B(?=(\d{3})+\b)/g, separator)
    return say(`${grouped(figure.replace('.', ','), '\u00a0')} €`, `€${grouped(figure, ',')}`)
  }

  const estimate = (cost: number | undefined, paid: number, fee = 0) => ({
    templatedAverageCost: cost ? euros(cost) : null,
    templatedAverageOutOfPocket: cost ? euros(Math.max(cost - paid, 0) + fee) : null,
  })

  /** A share of the public scheme's base. Nobody pays the flat `fee` back. */
  function share(percent: number, care: { base?: number; cost?: number; fee?: number } = {}): Amount {
    const paid = ((care.base ?? 0) * percent) / 100
    return {
      type: 'all',
      templatedClaim: say(`${percent} % de la BRSS`, `${percent}% of the BRSS`),
      templatedClaimSubtitle: paid
        ? say(
            `Jusqu’à ${euros(paid)}, Sécurité sociale comprise`,
            `Up to ${euros(paid)}, Social Security included`,
          )
        : say('Sécurité sociale comprise', 'Social Security included'),
      ...estimate(care.cost, paid, care.fee),
    }
  }

  const upTo = (sum: number, per: string, cost?: number): Amount => ({
    type: 'all',
    templatedClaim: `${euros(sum)} ${per}`,
    ...estimate(cost, sum),
  })

  const inFull = (cost?: number): Amount => ({
    type: 'all',
    templatedClaim: say('Entièrement remboursé', 'Fully reimbursed'),
    ...estimate(cost, cost ?? 0),
  })

  const titles: Record<GuaranteeReimbursementType, string | null> = {
    all: null,
    optam: say('Chez un médecin OPTAM', 'With an OPTAM doctor'),
    non_optam: say('Chez un médecin hors OPTAM', 'With a doctor outside OPTAM'),
    on_100_pct_sante: say('Avec le 100 % Santé', 'With 100% Santé'),
    non_100_pct_sante: say('Hors 100 % Santé', 'Outside 100% Santé'),
    conventionne: say('En établissement conventionné', 'In a contracted hospital'),
    non_conventionne: say('En établissement non conventionné', 'In a private, non-contracted hospital'),
    panier_maitrise: say('À tarif maîtrisé', 'At a capped price'),
    panier_libre: say('À tarif libre', 'At an uncapped price'),
  }

  /** Amounts that depend on whom the member sees or what they choose. */
  const by = (amounts: Partial<Record<GuaranteeReimbursementType, Amount>>) =>
    (Object.entries(amounts) as [GuaranteeReimbursementType, Amount][]).map(([type, amount]): Amount => ({
      ...amount,
      type,
      title: titles[type],
    }))

  const per = {
    year: say('par an', 'a year'),
    session: say('par séance', 'a session'),
    night: say('par nuit', 'a night'),
  }

  return { say, level, euros, share, upTo, inFull, by, per }
}

export type Pen = ReturnType<typeof createPen>
