import { CoverageCategoryEnum } from '../../categories'
import {
  covered,
  documentsNeeded,
  example,
  invoiceOf,
  itemsOf,
  limit,
  notCovered,
  waitingPeriod,
  whatIs,
} from './writing'

const item = itemsOf(CoverageCategoryEnum.Optics, ({ dailyCare }) => dailyCare)

const opticsTerms = [
  waitingPeriod('optics'),
  notCovered('sunglasses'),
  documentsNeeded('invoicePrescription'),
  invoiceOf('shop'),
  whatIs('mutuality'),
  example('daily_care'),
  limit('optics', 'ambulatory'),
]

export const opticsItems = {
  glasses: item({
    visual: '👓',
    en: ['Glasses', 'optics', 'frame', 'optician', 'spectacles'],
    nl: ['Bril', 'optics', 'optiek', 'glazen', 'montuur', 'opticien'],
    fr: ['Lunettes', 'optics', 'optique', 'verres', 'monture', 'opticien'],
    blocks: [
      covered({
        en: '<p>Prescription glasses and their frame.</p>',
        nl: '<p>Brillenglazen op sterkte en het montuur.</p>',
        fr: '<p>Les verres correcteurs et leur monture.</p>',
      }),
      ...opticsTerms,
    ],
  }),
  lenses: item({
    visual: '👁️',
    en: ['Contact lenses', 'optics', 'optician'],
    nl: ['Lenzen', 'optics', 'optiek', 'contactlenzen', 'opticien'],
    fr: ['Lentilles', 'optics', 'optique', 'contact', 'opticien'],
    blocks: [
      covered({
        en: '<p>Contact lenses that correct your sight.</p>',
        nl: '<p>Contactlenzen die je zicht verbeteren.</p>',
        fr: '<p>Les lentilles de contact qui corrigent votre vue.</p>',
      }),
      ...opticsTerms,
    ],
  }),
}
