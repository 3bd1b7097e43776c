import type { Quote } from '../../../src/api-sdk/fr/insurance/quotes'
import { day } from '../../http'
import type { Paper } from '../../common/paper'
import { sampleProfessionals } from '../professionals/sampleProfessionals'

type Priced = [label: string, cents: number]

const euros = (cents: number) =>
  `${(cents / 100)
    .toFixed(2)
    .replace('.', ',')
    .replace(/\B(?=(\d{3})+,)/g, ' ')} €`
const date = (offset: number) => day(offset).split('-').reverse().join('/')
const facts = (patient: string, on: number) => [`Patient : ${patient}`, `Date : ${date(on)}`]
export const OTHER_INSURER = 'Mutuelle des Coteaux'
const PUBLIC_SCHEME = ['Caisse d’assurance maladie', 'Service des prestations', '69000 Lyon']

function letterhead(professionalId: number) {
  const { name, placeOfPractices } = sampleProfessionals().find(({ id }) => id === professionalId)!
  const { executantSpecialityLabel, street, postalCode, city } = placeOfPractices[0]!
  return [name!, executantSpecialityLabel!, `${street}, ${postalCode} ${city}`]
}

const priced = (lines: Priced[], total = 'Total'): Pick<Paper, 'rows' | 'total'> => ({
  rows: lines.map(([label, cents]) => [label, euros(cents)]),
  total: [total, euros(lines.reduce((sum, [, cents]) => sum + cents, 0))],
})

const ofProfessional =
  (kind: string, title: string, note: string) =>
  (professionalId: number, patient: string, on: number, ...lines: Priced[]): Paper => ({
    kind,
    title,
    note,
    issuer: letterhead(professionalId),
    facts: facts(patient, on),
    ...priced(lines),
  })

export const invoice = ofProfessional('invoice', 'Facture', 'Facture acquittée, réglée par carte bancaire.')
export const quote = ofProfessional('quote', 'Devis', 'Devis valable six mois.')
const careSheet = ofProfessional(
  'feuille_de_soins',
  'Feuille de soins',
  'À envoyer à votre caisse d’assurance maladie.',
)

export const prescription = (
  professionalId: number,
  patient: string,
  on: number,
  ...rows: Paper['rows']
): Paper => ({
  kind: 'prescription',
  title: 'Ordonnance',
  issuer: letterhead(professionalId),
  facts: facts(patient, on),
  rows,
})

export const statement = (patient: string, on: number, ...lines: Priced[]): Paper => ({
  kind: 'ss_decompte',
  title: 'Décompte de remboursement',
  issuer: PUBLIC_SCHEME,
  facts: facts(patient, on),
  ...priced(lines, 'Total remboursé'),
})

export const hospitalAgreement = (hospital: string, patient: string, from: number, to: number): Paper => ({
  kind: 'hospital_agreement',
  title: 'Accord de prise en charge',
  issuer: ['Kivo', 'Service hospitalisation'],
  facts: [`Patient : ${patient}`, `Établissement : ${hospital}`, `Séjour du ${date(from)} au ${date(to)}`],
  rows: [
    ['Frais de séjour', 'Pris en charge'],
    ['Forfait journalier', 'Pris en charge'],
  ],
})

export const estimate = (patient: string, on: number, quotes: Quote[]): Paper => ({
  kind: 'estimate',
  title: 'Estimation de remboursement',
  issuer: ['Kivo', 'Votre complémentaire santé'],
  facts: facts(patient, on),
  rows: quotes.flatMap(({ lines, ssAmount, coveredAmount, userAmount }): Paper['rows'] => [
    ...lines.map(({ desc, totalAmount }): [string, string] => [desc, euros(totalAmount)]),
    ['– Part de la Sécurité sociale', euros(ssAmount)],
    ['– Part de Kivo', euros(coveredAmount)],
    ['– Reste à votre charge', euros(userAmount ?? 0)],
  ]),
  note: 'Estimation faite selon vos garanties à cette date.',
})

export const sickNote = (patient: string, from: number, to: number): Paper => ({
  kind: 'sick_note',
  title: 'Avis d’arrêt de travail',
  issuer: letterhead(6001),
  facts: facts(patient, from),
  rows: [
    ['Arrêt initial, à partir du', date(from)],
    ['Jusqu’au', date(to)],
    ['Sorties autorisées', 'Oui'],
  ],
})

/** What the family has at home and hasn't sent yet. */
export const unsentPapers = (): Record<string, Paper> => ({
  'facture-dentiste.pdf': invoice(6002, 'Camille Moreau', -9, ['Traitement d’une carie, deux faces', 6400]),
  'facture-pharmacie.pdf': invoice(
    6007,
    'Julien Moreau',
    -5,
    ['Spray nasal', 890],
    ['Magnésium, 60 comprimés', 1460],
  ),
  'ordonnance.pdf': prescription(
    6001,
    'Julien Moreau',
    -6,
    ['Spray nasal', '7 jours'],
    ['Magnésium', '1 mois'],
  ),
  'ordonnance-zoe.pdf': prescription(6004, 'Zoé Moreau', -12, ['Lunettes, les deux yeux', '-0,75']),
  'ordonnance-zoe-ancienne.pdf': prescription(6004, 'Zoé Moreau', -425, ['Lunettes, les deux yeux', '-0,50']),
  'releve.pdf': statement('Zoé Moreau', -8, ['Consultation d’ophtalmologie', 2205]),
  'releve-mutuelle.pdf': {
    ...statement('Julien Moreau', -7, ['Consultation', 900]),
    kind: 'mutuelle_decompte',
    issuer: [OTHER_INSURER, 'Service des prestations', '69000 Lyon'],
  },
  'facture-laboratoire.pdf': {
    ...invoice(6001, 'Camille Moreau', -4, ['Bilan sanguin', 4320]),
    kind: 'laboratory',
    issuer: ['Laboratoire des Terreaux', 'Biologie médicale', '69001 Lyon'],
  },
  'feuille-de-soins.pdf': careSheet(6001, 'Zoé Moreau', -2, ['Consultation', 3000]),
  'devis-dentaire.pdf': quote(6002, 'Camille Moreau', -1, ['Inlay en céramique, dent 26', 38000]),
})
