/*
 * Describes the help center’s sections as one flat array in which parents name their children by
 * slug. "help-center" is the root of the main tree, while the eye test and the two stores stand
 * outside it, since no other section names them. Articles and films are also referred to by slug,
 * so nothing here checks that a name exists. The smaller arrays are built first and spread into
 * `sections` at the end; they run as the module loads, so each must be declared before the one
 * that uses it.
 */
import type { Language } from '../../outside/contentful'
import { eyeTestArticles } from './eyeTestArticles'
import { contactLensArticles, wellbeingArticles } from './shopArticles'

/**
 * Extending `Record<Language, string>` makes a title in each language mandatory, directly on the
 * section: `fr` and `en` sit beside `slug`.
 */
export interface SampleSection extends Record<Language, string> {
  /**
   * Occurs once in `sections`, as other sections find their children by it.
   */
  slug: string
  /**
   * Set here on the same sections as `icon`; a subsection such as "out_of_pocket" has neither.
   */
  emoji?: string
  /** In the lists of the older help center. */
  icon?: string
  /** Only a member with one of these tags sees it. */
  audience?: Record<string, 1>
  /**
   * Slugs of the subsections, in the order wanted. Each needs an entry of its own in the exported
   * array.
   */
  sections?: string[]
  /**
   * The same article may stand in several sections: "devis-et-brss" is in both "above_guarantees"
   * and "les-tarifs-des-professionnels".
   */
  articles?: string[]
  films?: string[]
}

/** Why something was left to pay: a claim names one of these. */
const reasons: SampleSection[] = [
  {
    slug: 'above_guarantees',
    fr: 'Au-delà de vos garanties',
    en: 'Above your cover',
    articles: ['mon-plafond-est-atteint', 'devis-et-brss'],
  },
  {
    slug: 'not_covered',
    fr: 'Soins non couverts',
    en: 'Care that isn’t covered',
    articles: ['quels-soins-ne-sont-pas-couverts'],
  },
  {
    slug: 'out_of_pds',
    fr: 'Hors parcours de soins',
    en: 'Outside the care pathway',
    articles: ['le-parcours-de-soins-mode-demploi'],
  },
  {
    slug: 'unjustified_excess_fees',
    fr: 'Dépassements d’honoraires',
    en: 'Excess fees',
    articles: ['medecins-conventionnes-optam-et-hors-optam'],
  },
]

/**
 * `reasons` is used twice: its slugs become the children of "out_of_pocket", and its entries are
 * spread at the end so that those slugs lead somewhere. A reason added to that array therefore
 * appears in both places.
 */
const pastCare: SampleSection[] = [
  {
    slug: 'un-soin-passe',
    fr: 'Un soin passé',
    en: 'Care you’ve had',
    icon: 'Heart',
    emoji: '🧾',
    sections: ['je-ne-comprends-pas-un-remboursement', 'jai-un-probleme-avec-un-document', 'out_of_pocket'],
  },
  {
    slug: 'je-ne-comprends-pas-un-remboursement',
    fr: 'Je ne comprends pas un remboursement',
    en: 'I don’t understand a reimbursement',
    articles: [
      'mon-plafond-est-atteint',
      'quels-soins-ne-sont-pas-couverts',
      'le-parcours-de-soins-mode-demploi',
      'medecins-conventionnes-optam-et-hors-optam',
    ],
  },
  {
    slug: 'jai-un-probleme-avec-un-document',
    fr: 'J’ai un problème avec un document',
    en: 'I have a problem with a document',
    articles: [
      'comment-telecharger-un-decompte-sur-le-site-ameli',
      'comment-telecharger-un-decompte-sur-lapplication-ameli',
    ],
  },
  {
    slug: 'out_of_pocket',
    fr: 'Mon reste à charge',
    en: 'What is left to pay',
    sections: reasons.map(({ slug }) => slug),
  },
  ...reasons,
]

/**
 * The first section has both subsections and articles of its own. "eyewear-journey" is the one
 * section with `films`, and its articles are picked by hand from eyewearArticles.ts.
 */
const careToCome: SampleSection[] = [
  {
    slug: 'un-soin-a-venir',
    fr: 'Un soin à venir',
    en: 'Care to come',
    icon: 'HeartAdd',
    emoji: '📅',
    sections: ['les-tarifs-des-professionnels', 'les-regles-de-la-securite-sociale', 'eyewear-journey'],
    articles: [
      'jai-besoin-dune-prise-en-charge',
      'jai-une-hospitalisation-programmee-et-je-souhaite-avoir-une-chambre-privee',
      'est-ce-qukivo-couvre-le-sejour-en-maternite',
    ],
  },
  {
    slug: 'les-tarifs-des-professionnels',
    fr: 'Les tarifs des professionnels',
    en: 'What practitioners charge',
    articles: ['medecins-conventionnes-optam-et-hors-optam', 'devis-et-brss'],
  },
  {
    slug: 'les-regles-de-la-securite-sociale',
    fr: 'Les règles de la Sécurité sociale',
    en: 'Social Security’s rules',
    articles: ['le-parcours-de-soins-mode-demploi', 'quels-soins-ne-sont-pas-couverts'],
  },
  {
    slug: 'eyewear-journey',
    fr: 'Mes lunettes',
    en: 'My glasses',
    icon: 'Glasses',
    emoji: '👓',
    articles: [
      'eyewear-glasses-reimbursed-by-kivo',
      'eyewear-glasses-prescription',
      'eyewear-lenses',
      'eyewear-lenses-extra',
      'eyewear-frame-sizing',
      'eyewear-glasses-beneficiaries',
    ],
    films: ['eyewear-order-film'],
  },
]

/**
 * Holds seven of the nine sections that "help-center" names; the two others come from `pastCare`
 * and `careToCome`. Adding one here isn’t enough to show it under "help-center": its slug must go
 * into that section’s list too.
 */
const root: SampleSection[] = [
  {
    slug: 'kivo-cest-nouveau-pour-vous',
    fr: 'Kivo, c’est nouveau pour vous ?',
    en: 'New to Kivo?',
    icon: 'Flash',
    emoji: '👋',
    articles: ['bien-demarrer-avec-kivo', 'le-parcours-de-soins-mode-demploi'],
  },
  {
    slug: 'ma-carte-mutuelle-et-tiers-payant',
    fr: 'Ma carte et le tiers payant',
    en: 'My insurance card and direct payment',
    icon: 'Cards',
    emoji: '💳',
    articles: ['comment-utiliser-ma-carte-de-tiers-payant', 'fonctionnement-de-la-carte-de-paiement-kivo'],
  },
  {
    slug: 'secu-et-teletransmission',
    fr: 'Sécurité sociale et télétransmission',
    en: 'Social Security and teletransmission',
    icon: 'Wrench',
    emoji: '🔗',
    articles: [
      'a-quoi-sert-la-teletransmission',
      'comment-fonctionnent-les-remboursements-de-votre-surcomplementaire',
    ],
  },
  {
    slug: 'mon-compte',
    fr: 'Mon compte',
    en: 'My account',
    icon: 'Profile',
    emoji: '👤',
    articles: ['comment-changer-mon-iban', 'ou-trouver-mes-attestations'],
  },
  {
    slug: 'securite-et-confidentialite',
    fr: 'Sécurité et confidentialité',
    en: 'Security and privacy',
    icon: 'Lock',
    emoji: '🔒',
    articles: ['qui-voit-mes-remboursements'],
  },
  {
    slug: 'ma-portabilite',
    fr: 'Ma portabilité',
    en: 'My portability',
    icon: 'Bag',
    emoji: '💼',
    audience: { ani: 1 },
    articles: ['quels-justificatifs-pour-ma-portabilite'],
  },
  {
    slug: 'ma-prevoyance',
    fr: 'Ma prévoyance',
    en: 'My income protection',
    icon: 'UmbrellaHeart',
    emoji: '☂️',
    articles: [
      'je-suis-en-arret-maladie-mon-salaire-est-il-maintenu',
      'pouvez-vous-mexpliquer-comment-ont-ete-calculees-mes-indemnites',
    ],
  },
]

/**
 * The `sections` list of "help-center" sets the order of its children, whatever the order of the
 * spreads below it. The last three sections take their articles from the arrays that define them,
 * so these can’t drift apart, whereas the lists above are literals to keep in step by hand.
 */
export const sections: SampleSection[] = [
  {
    slug: 'help-center',
    fr: 'Kivo',
    en: 'Kivo',
    sections: [
      'kivo-cest-nouveau-pour-vous',
      'un-soin-passe',
      'un-soin-a-venir',
      'ma-carte-mutuelle-et-tiers-payant',
      'secu-et-teletransmission',
      'mon-compte',
      'securite-et-confidentialite',
      'ma-portabilite',
      'ma-prevoyance',
    ],
  },
  ...root,
  ...pastCare,
  ...careToCome,
  {
    slug: 'eyecare-acuity',
    fr: 'Le test de vue',
    en: 'The eye test',
    icon: 'Eye',
    emoji: '👓',
    articles: eyeTestArticles.map(({ slug }) => slug),
  },
  {
    slug: 'contact-lens-store',
    fr: 'Mes lentilles',
    en: 'My contact lenses',
    icon: 'Eye',
    emoji: '👁️',
    articles: contactLensArticles.map(({ slug }) => slug),
  },
  {
    slug: 'wellbeing-store',
    fr: 'La boutique bien-être',
    en: 'The wellbeing store',
    icon: 'StoreBasket',
    emoji: '🌿',
    articles: wellbeingArticles.map(({ slug }) => slug),
  },
]
