import { CoverageCategoryEnum } from '../../categories'
import { covered, dailyCareTerms, documentsNeeded, invoiceOf, itemsOf, notCovered, whatIs } from './writing'

const item = itemsOf(CoverageCategoryEnum.PharmacyPurchase, ({ dailyCare }) => dailyCare)

export const pharmacyItems = {
  medicines: item({
    visual: '💊',
    en: ['Medicines', 'pharmacy', 'pharmacist', 'BVAC', 'medication', 'drugs', 'pill'],
    nl: ['Geneesmiddelen', 'apotheek', 'apotheker', 'BVAC', 'medicijnen', 'medicatie', 'pil'],
    fr: ['Médicaments', 'pharmacie', 'pharmacien', 'BVAC', 'traitement', 'pilule'],
    blocks: [
      covered({
        en: '<p>Medicines that a doctor has prescribed and that you buy at a pharmacy.</p>',
        nl: '<p>Geneesmiddelen die een arts heeft voorgeschreven en die je bij de apotheek koopt.</p>',
        fr: '<p>Les médicaments prescrits par un médecin et achetés en pharmacie.</p>',
      }),
      notCovered('supplements'),
      documentsNeeded('bvac', 'invoice'),
      ...dailyCareTerms,
    ],
  }),
  vaccines: item({
    visual: '💉',
    en: ['Vaccines', 'vaccination', 'flu', 'jab'],
    nl: ['Vaccins', 'vaccinatie', 'griep', 'inenting'],
    fr: ['Vaccins', 'vaccination', 'grippe'],
    blocks: [
      covered({
        en: '<p>Vaccines that a doctor has prescribed.</p>',
        nl: '<p>Vaccins die een arts heeft voorgeschreven.</p>',
        fr: '<p>Les vaccins prescrits par un médecin.</p>',
      }),
      documentsNeeded('bvac', 'invoice'),
      ...dailyCareTerms,
    ],
  }),
  medicalDevices: item({
    visual: '🩼',
    en: ['Medical devices', 'crutches', 'splint', 'bandage', 'wheelchair'],
    nl: ['Medische hulpmiddelen', 'krukken', 'spalk', 'verband', 'rolstoel'],
    fr: ['Matériel médical', 'béquilles', 'attelle', 'bandage', 'chaise roulante'],
    blocks: [
      covered({
        en: '<p>Aids that a doctor has prescribed, such as crutches or a splint.</p>',
        nl: '<p>Hulpmiddelen die een arts heeft voorgeschreven, zoals krukken of een spalk.</p>',
        fr: '<p>Le matériel prescrit par un médecin, comme des béquilles ou une attelle.</p>',
      }),
      notCovered('wellness'),
      documentsNeeded('invoicePrescription'),
      invoiceOf('shop'),
      whatIs('mutuality'),
      ...dailyCareTerms,
    ],
  }),
  hearingAids: item({
    visual: '🦻',
    en: ['Hearing aids', 'audiologist', 'ear', 'deaf'],
    nl: ['Hoorapparaten', 'hoortoestel', 'audicien', 'gehoor'],
    fr: ['Appareils auditifs', 'audition', 'audicien', 'oreille'],
    blocks: [
      covered({
        en: '<p>Hearing aids that a specialist has prescribed.</p>',
        nl: '<p>Hoorapparaten die een specialist heeft voorgeschreven.</p>',
        fr: '<p>Les appareils auditifs prescrits par un spécialiste.</p>',
      }),
      documentsNeeded('invoicePrescription'),
      invoiceOf('shop'),
      whatIs('mutuality'),
      ...dailyCareTerms,
    ],
  }),
}
