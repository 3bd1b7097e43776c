/*
 * Describes dental care in the catalogue, in three languages. The items fall into two sides that
 * exclude each other: one says that dental care isn't covered, the others explain what is. The
 * dental flag decides between them, so a settled cover shows one side only. The items on the
 * covered side end with the same terms.
 */
import { CoverageCategoryEnum } from '../../categories'
import {
  covered,
  documentsNeeded,
  example,
  invoiceOf,
  itemsOf,
  limit,
  notCovered,
  uncovered,
  waitingPeriod,
  whatIs,
} from './writing'

/**
 * This rule is for the covered side; the item named dental sets the opposite one itself.
 */
const item = itemsOf(CoverageCategoryEnum.Dental, ({ dental }) => dental)

/**
 * Spread last in dentalCare, braces and dentalProstheses, after any block that is particular to
 * the treatment. The item for people without dental cover leaves these out, as a waiting period,
 * an example or a limit would suggest that there is something to claim.
 */
const dentalTerms = [
  waitingPeriod('dental'),
  documentsNeeded('invoiceMutualityListingNoPrescription'),
  invoiceOf('NIHDIHealthProfessional'),
  whatIs('mutuality'),
  example('dental'),
  limit('dental'),
]

/**
 * Braces and prostheses explain the quote and the dental form ahead of the shared terms, because
 * their texts ask for the quote before the treatment starts. Dental care has no such request and
 * no such blocks.
 */
export const dentalItems = {
  dental: item({
    visual: '🦷',
    // Shows the item exactly when the cover lacks dental. With dental false, filterVisible keeps
    // this one and drops the other three; with dental true it's the reverse. While flexible
    // benefits are on hold all four stay, the uncovered text included. Its keywords overlap with
    // theirs, such as 'wisdom teeth', so the same search can lead to an answer on either side.
    isVisible: ({ dental }) => !dental,
    en: [
      'Dental',
      'Dentist',
      'Orthodontic',
      'Periodontal',
      'Prosthetic',
      'bridges',
      'crowns',
      'implants',
      'wisdom teeth',
    ],
    nl: [
      'Tandzorg',
      'tandarts',
      'beugel',
      'blokjes',
      'orthodontist',
      'orthodontie',
      'kroon',
      'implantaat',
      'wijsheidstanden',
    ],
    fr: [
      'Dentaire',
      'Dentiste',
      'Couronnes',
      'Caries',
      'Implants',
      'Dent',
      'Orthodontie',
      'arrachage',
      'dents de sagesse',
      'retrait',
      'appareil dentaire',
      'gouttière',
      'bagues',
      'appareil',
      'parodontologie',
    ],
    blocks: [
      uncovered({
        en: '<p>Dental care is not covered, except during a hospital stay.</p>',
        nl: '<p>Tandzorg (zoals consultaties of behandelingen bij de tandarts) is niet gedekt, behalve bij een ziekenhuisopname.</p>',
        fr: '<p>Les soins dentaires (comme les consultations chez le dentiste) ne sont pas couverts, sauf en cas d’hospitalisation.</p>',
      }),
    ],
  }),
  dentalCare: item({
    visual: '🪥',
    en: ['Care at the dentist', 'dental', 'check-up', 'filling', 'scaling', 'extraction', 'wisdom teeth'],
    nl: ['Zorg bij de tandarts', 'tandzorg', 'controle', 'vulling', 'gaatje', 'tandsteen', 'wijsheidstanden'],
    fr: [
      'Soins chez le dentiste',
      'dentaire',
      'contrôle',
      'carie',
      'détartrage',
      'extraction',
      'dents de sagesse',
    ],
    blocks: [
      covered({
        en: '<p>Check-ups, scaling, fillings, root canal treatment and extractions.</p>',
        nl: '<p>Controles, tandsteen verwijderen, vullingen, wortelkanaalbehandelingen en tanden trekken.</p>',
        fr: '<p>Les contrôles, détartrages, obturations, traitements de racine et extractions.</p>',
      }),
      notCovered('cosmetic'),
      ...dentalTerms,
    ],
  }),
  braces: item({
    visual: '😁',
    en: ['Braces', 'dental', 'orthodontist', 'orthodontic', 'aligner'],
    nl: ['Beugel', 'tandzorg', 'blokjes', 'orthodontist', 'orthodontie'],
    fr: ['Orthodontie', 'appareil dentaire', 'bagues', 'gouttière', 'orthodontiste'],
    blocks: [
      covered({
        en: '<p>Braces and the visits to the orthodontist. Send us the quote <strong>before the treatment starts</strong>.</p>',
        nl: '<p>Een beugel en de bezoeken aan de orthodontist. Stuur ons de offerte <strong>voor de behandeling begint</strong>.</p>',
        fr: '<p>L’appareil et les visites chez l’orthodontiste. Envoyez-nous le devis <strong>avant le début du traitement</strong>.</p>',
      }),
      whatIs('quote'),
      whatIs('dentalForm'),
      ...dentalTerms,
    ],
  }),
  dentalProstheses: item({
    visual: '🦷',
    en: ['Crowns, bridges and implants', 'dental', 'prosthetic', 'dentures', 'periodontal'],
    nl: [
      'Kronen, bruggen en implantaten',
      'tandzorg',
      'kroon',
      'brug',
      'implantaat',
      'prothese',
      'kunstgebit',
    ],
    fr: ['Couronnes, bridges et implants', 'dentaire', 'prothèse', 'dentier', 'parodontologie'],
    blocks: [
      covered({
        en: '<p>Crowns, bridges, implants and dentures. Send us the quote <strong>before the treatment starts</strong>.</p>',
        nl: '<p>Kronen, bruggen, implantaten en een kunstgebit. Stuur ons de offerte <strong>voor de behandeling begint</strong>.</p>',
        fr: '<p>Les couronnes, bridges, implants et prothèses amovibles. Envoyez-nous le devis <strong>avant le début du traitement</strong>.</p>',
      }),
      whatIs('quote'),
      whatIs('dentalForm'),
      notCovered('cosmetic'),
      ...dentalTerms,
    ],
  }),
}
