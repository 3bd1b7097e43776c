/*
 * Describes the alternative treatments in the catalogue, in three languages. Each item opens with
 * its own text on what is covered and ends with the same shared terms, so the items differ mainly
 * in wording and keywords. The result is spread into the full catalogue by id.
 */
import { CoverageCategoryEnum } from '../../categories'
import { covered, dailyCareTerms, documentsNeeded, invoiceOf, itemsOf, notCovered, whatIs } from './writing'

/**
 * The rule reads dailyCare alone, so hospital cover by itself doesn't satisfy it.
 */
const item = itemsOf(CoverageCategoryEnum.AlternativeMedicine, ({ dailyCare }) => dailyCare)

/**
 * Spread at the end of all four items, so a change here reaches each of them. The order is the
 * order of the blocks: papers to send first, then what they are, then the general daily care
 * terms.
 */
const alternativeTerms = [
  documentsNeeded('invoiceOnly'),
  invoiceOf('practitioner'),
  whatIs('mutuality'),
  ...dailyCareTerms,
]

/**
 * The keys have to match the ids of the catalogue, because coverageItems looks items up by id.
 * Homeopathy puts its exclusion of supplements between its own text and the shared terms.
 */
export const alternativeItems = {
  osteopath: item({
    visual: '🦴',
    en: ['Osteopath', 'osteopathy', 'back', 'neck'],
    nl: ['Osteopaat', 'osteopathie', 'rug', 'nek'],
    fr: ['Ostéopathe', 'ostéopathie', 'dos', 'nuque'],
    blocks: [
      covered({
        en: '<p>Sessions with an osteopath whom your health fund accepts.</p>',
        nl: '<p>Sessies bij een osteopaat die door je ziekenfonds aanvaard wordt.</p>',
        fr: '<p>Les séances chez un ostéopathe que votre mutualité accepte.</p>',
      }),
      ...alternativeTerms,
    ],
  }),
  chiropractor: item({
    visual: '💆',
    en: ['Chiropractor', 'chiropractic', 'back', 'spine'],
    nl: ['Chiropractor', 'chiropraxie', 'rug', 'wervelkolom'],
    fr: ['Chiropracteur', 'chiropraxie', 'dos', 'colonne'],
    blocks: [
      covered({
        en: '<p>Sessions with a chiropractor whom your health fund accepts.</p>',
        nl: '<p>Sessies bij een chiropractor die door je ziekenfonds aanvaard wordt.</p>',
        fr: '<p>Les séances chez un chiropracteur que votre mutualité accepte.</p>',
      }),
      ...alternativeTerms,
    ],
  }),
  acupuncture: item({
    visual: '📍',
    en: ['Acupuncture', 'acupuncturist', 'needles'],
    nl: ['Acupunctuur', 'acupuncturist', 'naalden'],
    fr: ['Acupuncture', 'acupuncteur', 'aiguilles'],
    blocks: [
      covered({
        en: '<p>Sessions with an acupuncturist whom your health fund accepts.</p>',
        nl: '<p>Sessies bij een acupuncturist die door je ziekenfonds aanvaard wordt.</p>',
        fr: '<p>Les séances chez un acupuncteur que votre mutualité accepte.</p>',
      }),
      ...alternativeTerms,
    ],
  }),
  homeopathy: item({
    visual: '🌿',
    en: ['Homeopathy', 'homeopath'],
    nl: ['Homeopathie', 'homeopaat'],
    fr: ['Homéopathie', 'homéopathe'],
    blocks: [
      covered({
        en: '<p>Consultations with a doctor who practises homeopathy.</p>',
        nl: '<p>Consultaties bij een arts die homeopathie toepast.</p>',
        fr: '<p>Les consultations chez un médecin homéopathe.</p>',
      }),
      notCovered('supplements'),
      ...alternativeTerms,
    ],
  }),
}
