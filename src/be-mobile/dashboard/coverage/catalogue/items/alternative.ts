import { CoverageCategoryEnum } from '../../categories'
import { covered, dailyCareTerms, documentsNeeded, invoiceOf, itemsOf, notCovered } from './writing'

const item = itemsOf(CoverageCategoryEnum.AlternativeMedicine, ({ dailyCare }) => dailyCare)

const alternativeTerms = [documentsNeeded('invoiceOnly'), invoiceOf('practitioner'), ...dailyCareTerms]

export const alternativeItems = {
  osteopath: item({
    visual: '🦴',
    en: ['Osteopath', 'osteopathy', 'back', 'neck'],
    nl: ['Osteopaat', 'osteopathie', 'rug', 'nek'],
    fr: ['Ostéopathe', 'ostéopathie', 'dos', 'nuque'],
    blocks: [
      covered({
        en: '<p>Sessions with a registered osteopath.</p>',
        nl: '<p>Sessies bij een erkende osteopaat.</p>',
        fr: '<p>Les séances chez un ostéopathe agréé.</p>',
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
        en: '<p>Sessions with a registered chiropractor.</p>',
        nl: '<p>Sessies bij een erkende chiropractor.</p>',
        fr: '<p>Les séances chez un chiropracteur agréé.</p>',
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
        en: '<p>Sessions with a registered acupuncturist.</p>',
        nl: '<p>Sessies bij een erkende acupuncturist.</p>',
        fr: '<p>Les séances chez un acupuncteur agréé.</p>',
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
