import { CoverageCategoryEnum } from '../../categories'
import { covered, documentsNeeded, example, itemsOf, withoutPrescription } from './writing'

const item = itemsOf(CoverageCategoryEnum.Other, ({ dailyCare }) => dailyCare)

export const otherItems = {
  laboratory: item({
    visual: '🧪',
    en: ['Laboratory tests', 'blood test', 'analysis', 'urine'],
    nl: ['Labo-onderzoek', 'bloedonderzoek', 'bloedafname', 'analyse', 'urine'],
    fr: ['Analyses de laboratoire', 'prise de sang', 'biologie', 'urine'],
    blocks: [
      covered({
        en: '<p>Tests that a doctor has asked for.</p>',
        nl: '<p>Onderzoeken die een arts heeft aangevraagd.</p>',
        fr: '<p>Les analyses demandées par un médecin.</p>',
      }),
      ...withoutPrescription,
    ],
  }),
  imaging: item({
    visual: '🩻',
    en: ['Medical imaging', 'X-ray', 'scan', 'MRI', 'ultrasound'],
    nl: ['Medische beeldvorming', 'radiografie', 'scan', 'MRI', 'echografie'],
    fr: ['Imagerie médicale', 'radiographie', 'scanner', 'IRM', 'échographie'],
    blocks: [
      covered({
        en: '<p>X-rays, scans and ultrasounds that a doctor has asked for.</p>',
        nl: '<p>Radiografieën, scans en echografieën die een arts heeft aangevraagd.</p>',
        fr: '<p>Les radiographies, scanners et échographies demandés par un médecin.</p>',
      }),
      ...withoutPrescription,
    ],
  }),
  ambulance: item({
    visual: '🚑',
    isVisible: ({ hospitalization }) => hospitalization,
    en: ['Ambulance', 'transport', 'emergency'],
    nl: ['Ziekenwagen', 'ambulance', 'vervoer', 'spoed'],
    fr: ['Ambulance', 'transport', 'urgence'],
    blocks: [
      covered({
        en: '<p>Urgent transport to the hospital for a covered stay.</p>',
        nl: '<p>Dringend vervoer naar het ziekenhuis voor een gedekte opname.</p>',
        fr: '<p>Le transport urgent vers l’hôpital pour une hospitalisation couverte.</p>',
      }),
      documentsNeeded('invoiceOnly'),
      example('hospitalization'),
    ],
  }),
}
