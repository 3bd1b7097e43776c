import type { GuaranteeReimbursementType } from '../../../src/api-sdk/fr/enums/guarantees'
import type { HealthGuarantee, HealthGuaranteeV2 } from '../../../src/api-sdk/fr/records/guarantee'
import { alternativeMedicine, sessionRule } from './alternativeMedicine'
import { assistance } from './assistance'
import { dental } from './dental'
import { hospital } from './hospital'
import { optics } from './optics'
import { otherCare } from './otherCare'
import { createPen, type Draft, type Edition, type Pen } from './pen'
import { routineCare } from './routineCare'

const CATEGORIES = [
  ['medical', 'Soins courants', 'Everyday care', routineCare],
  ['hospital', 'Hospitalisation', 'Hospital', hospital],
  ['optic', 'Optique', 'Eye care', optics],
  ['dentist', 'Dentaire', 'Dental', dental],
  ['assistance', 'Assistance', 'Assistance', assistance],
  ['alternative_medicine', 'Médecines douces', 'Alternative medicine', alternativeMedicine],
  ['other', 'Autres soins', 'Other care', otherCare],
] as const

type Entry = Draft & { part: string; category: string; order: number }

/** The plan in the order of its table. With a `count`, numbered copies fill it up to that many. */
export function entriesOf(pen: Pen, count?: number): Entry[] {
  const drafts = CATEGORIES.flatMap(([part, fr, en, write]) =>
    write(pen).map((draft) => ({ ...draft, part, category: pen.say(fr, en) })),
  )
  return Array.from({ length: count ?? drafts.length }, (_, index) => {
    const draft = drafts[index % drafts.length]!
    const round = Math.floor(index / drafts.length) + 1
    const copy = round > 1 && { code: `${draft.code}_${round}`, title: `${draft.title} ${round}` }
    return { ...draft, ...copy, order: index + 1 }
  })
}

const common = (entry: Entry) => ({
  name: entry.code.toLowerCase(),
  shortCode: entry.code,
  title: entry.title,
  emojis: [entry.emoji],
  coverageTablePart: entry.part,
  searchOnly: entry.searchOnly ?? false,
  searchKeywords: entry.keywords.split(', '),
  orderInCoverageTable: entry.order,
})

function summaryOf({ subs }: Entry) {
  const { title, templatedClaim } = subs[0]?.amounts?.[0] ?? {}
  return `**${templatedClaim}**${title ? ` ${title.charAt(0).toLowerCase()}${title.slice(1)}` : ''}`
}

const current = (entry: Entry, { say }: Pen): HealthGuaranteeV2 => ({
  ...common(entry),
  subTitle: entry.summary ?? summaryOf(entry),
  aggregatedNameInCoverageTablePart: entry.group ?? null,
  helpText: entry.helpText ?? null,
  isReimbursedBySecu: Boolean(entry.secu),
  isReimbursedBySecuOrKivo: entry.isCovered ?? true,
  kivoLink: entry.map
    ? {
        linkText: say('Trouver un professionnel', 'Find a practitioner'),
        filterTag: entry.map,
        subtitle: say('Près de chez vous', 'Near you'),
      }
    : null,
  cta: (entry.help ?? []).map((shortCode) => ({ shortCode })),
  subGuarantees: entry.subs.map((sub, index) => ({
    title: sub.title,
    subTitle: sub.subTitle ?? null,
    shortCode: sub.code ? `${entry.code}_${sub.code}` : entry.code,
    beneficiaryType: sub.who ?? 'all',
    orderInCoverageTable: index + 1,
    description: sub.description ?? null,
    staticTemplatedClaim: sub.claim ?? null,
    staticTemplatedClaimAdditionalInfo: sub.more ?? null,
    reimbursementInfo: (sub.amounts ?? []).map((amount, place) => ({ ...amount, order: place + 1 })),
  })),
})

function legacy(entry: Entry, { say }: Pen): HealthGuarantee {
  const amounts = entry.subs.flatMap((sub) => sub.amounts ?? [])
  const claim = (...types: GuaranteeReimbursementType[]) =>
    amounts.find(({ type }) => types.includes(type))?.templatedClaim ?? null
  const secuShare = say(
    `Dont Sécurité sociale : ${entry.secu} % de la BRSS`,
    `Social Security’s share: ${entry.secu}% of the BRSS`,
  )
  const secu =
    entry.code === 'PHARMACY' ? say('Si couvert par la Sécu', 'If Social Security covers it') : secuShare
  return {
    ...common(entry),
    remainingUsageCodes: [entry.usage ?? entry.code],
    copyHighlight: claim('optam', 'all', 'non_100_pct_sante'),
    templatedClaim: claim('optam', 'all') ?? entry.subs[0]?.claim ?? null,
    templatedClaimNonOptam: claim('non_optam'),
    templatedClaim100PcSante: claim('on_100_pct_sante'),
    templatedClaimNon100PcSante: claim('non_100_pct_sante', 'panier_libre'),
    templatedClaimConventionne: claim('conventionne'),
    templatedClaimNonConventionne: claim('non_conventionne'),
    templatedSsClaim: entry.secu ? secu : null,
    templatedSsClaimNonOptam: claim('non_optam') && secuShare,
  }
}

/** Some guarantees of the first version are a part of a later one. */
const PARTS = [
  ['SPECIALIST_OPTAM', 'SPECIALIST', undefined],
  ['GLASSES_2_VERY_COMPLEX', 'GLASSES', 'COMPLEX'],
  ['DENTAL_PROSTHESIS', 'CROWN', 'FREE_PRICE'],
] as const

const withParts = (entries: Entry[]) => [
  ...entries,
  ...PARTS.flatMap(([code, whole, part]) =>
    entries
      .filter((entry) => entry.code === whole)
      .map((entry) => ({
        ...entry,
        code,
        searchOnly: true,
        subs: entry.subs.filter((sub) => sub.code === part),
      })),
  ),
]

export function sampleCoverage(edition: Edition, version: number, count?: number) {
  const pen = createPen(edition)
  const entries = entriesOf(pen, count)
  const doctorReimbursementLevels = { sector1: 'good', sector2WithOptam: 'good', sector2WithoutOptam: 'poor' }
  return version === 2
    ? { renderedGuaranteesV2: entries.map((entry) => current(entry, pen)), doctorReimbursementLevels }
    : {
        renderedGuarantees: withParts(entries).map((entry) => legacy(entry, pen)),
        rawGuarantees: [{ shortCode: 'ALTERNATIVE_MEDICINE', coverageRule: sessionRule(pen) }],
      }
}
