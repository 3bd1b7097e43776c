import type { Quote } from '../../../src/api-sdk/fr/insurance/quotes'
import { day } from '../../http'
import type { Area } from '../../world'
import { lastMonth } from '../claims/sampleCareEvents'
import { frMembers, type Insured } from '../members'
import { frDocuments, type NewDocument } from './documents'
import { addEstimate } from './estimates'
import type { Paper } from '../../common/paper'
import type { Content } from '../../common/storedFile'
import { invoice, prescription, quote, statement } from './frenchPapers'
import { PRESCRIPTION_PHOTO } from './prescriptionPhoto'
import { crownQuotes, uncoveredQuotes } from './sampleQuotes'

const at = (offset: number) => `${day(offset)}T12:40:00`
const [CAMILLE, JULIEN, MARGAUX] = ['Camille Moreau', 'Julien Moreau', 'Margaux Delorme']

/** Papers that nobody is paid for. */
const forHealth = { type: 'health', status: 'health_document_processed' } as const

/** In the order in which they were sent, which gives them their numbers. */
export const frSampleDocuments: Area = (world) => {
  const documents = world.state(frDocuments)
  const [camille, julien, margaux, yanis] = [101, 102, 143, 171].map(world.state(frMembers).byId) as [
    Insured,
    Insured,
    Insured,
    Insured,
  ]

  const add = (id: number, on: number, content: Content, fields: Partial<NewDocument>, sender = camille) =>
    documents.add(sender, content, {
      id,
      type: 'claim',
      displayableType: 'invoice',
      createdAt: at(on),
      ...fields,
    })

  const addQuote = (id: number, on: number, acts: [string, number][], fields: Partial<NewDocument>) =>
    add(id, on, quote(6002, CAMILLE, on - 1, ...acts), { type: 'quote', displayableType: null, ...fields })

  function addEstimated(
    id: number,
    groupId: number,
    on: number,
    status: NewDocument['status'],
    read: (sentAt: string) => Quote[],
  ) {
    const acts = read(at(on)).flatMap(({ lines }) =>
      lines.map((line): [string, number] => [line.desc, line.totalAmount]),
    )
    addEstimate(documents, addQuote(id, on, acts, { status }), {
      groupId,
      patient: CAMILLE,
      on: on + 1,
      read,
    })
  }

  const eyes = prescription(
    6004,
    JULIEN,
    -206,
    ['Lunettes, les deux yeux', '-1,00'],
    ['Lentilles, les deux yeux', '-1,00'],
  )
  add(1223, -205, eyes, { ...forHealth, displayableType: 'prescription_glasses_and_contact_lenses' }, julien)

  add(1210, -81, invoice(6007, CAMILLE, -82, ['Crème apaisante', 1290]), {
    status: 'no_payment_needed_limit_reached',
  }).reprocessRequests.push({ status: 'rejected', createdAt: at(-78) })

  add(1209, -72, statement(CAMILLE, -72, ['Consultation de dermatologie, hors parcours de soins', 945]), {
    displayableType: 'ss_decompte',
    status: 'refunded',
  }).reprocessRequests.push({ status: 'done', createdAt: at(-68) })

  const bought = lastMonth(12)
  documents.addGroup(camille, { id: 1301, title: 'Lunettes', emoji: '👓', createdAt: at(bought + 1) })
  add(
    1201,
    bought + 1,
    invoice(6003, CAMILLE, bought, ['Monture en acétate', 12000], ['Deux verres unifocaux', 16000]),
    {
      status: 'refunded',
      documentGroupId: 1301,
    },
  )
  const photo = Uint8Array.from(atob(PRESCRIPTION_PHOTO), (char) => char.charCodeAt(0))
  add(
    1207,
    bought + 1,
    { bytes: photo, contentType: 'image/png' },
    {
      displayableType: 'prescription_glasses',
      status: 'supporting_document_matching_validated',
      documentGroupId: 1301,
    },
  )

  add(1208, lastMonth(21), invoice(6006, JULIEN, lastMonth(20), ['Séance d’ostéopathie', 6000]), {
    status: 'refunded',
    beneficiariesInsuranceProfileIds: [202],
  }).reprocessRequests.push({ status: 'pending', createdAt: at(-1) })

  addQuote(1211, -14, [['Couronne céramo-métallique', 65000]], {
    status: 'rejected_unreadable',
    rejectionReason: 'Nous n’avons pas pu lire ce devis\u00a0:\n- le détail des actes est incomplet.',
  })
  addEstimated(1202, 1401, -12, 'quote_validated', crownQuotes)
  addEstimated(1204, 1402, -9, 'quote_not_refunded', uncoveredQuotes)
  const undated = {
    ...quote(6002, CAMILLE, -6, ['Gouttière occlusale', 29000]),
    facts: [`Patient : ${CAMILLE}`],
  }
  add(1205, -5, undated, {
    type: 'quote',
    displayableType: null,
    status: 'rejected_incomplete',
    rejectionSubreasons: 'missing_adeli,missing_date',
    rejectionReason:
      'Il manque le numéro ADELI du professionnel et la date du devis.\n' +
      'Transférer une nouvelle version du document: https://kivo.example.test/documents/upload',
  })

  const lenses = prescription(
    6004,
    MARGAUX,
    -801,
    ['Lentille droite, rayon 8,6', '-1,75'],
    ['Lentille gauche, rayon 8,6', '-2,25'],
  )
  add(1221, -800, lenses, { ...forHealth, displayableType: 'prescription_contact_lenses' }, margaux)
  const bloodTest: Paper = {
    kind: 'laboratory',
    title: 'Résultats d’analyses',
    issuer: ['Laboratoire des Terreaux', 'Biologie médicale', '69001 Lyon'],
    facts: [`Patient : ${MARGAUX}`],
    rows: [
      ['Hémoglobine', '13,4 g/dl'],
      ['Ferritine', '48 µg/l'],
    ],
  }
  add(1222, -30, bloodTest, { ...forHealth, displayableType: 'medical_results' }, margaux)
  const gums = quote(6002, MARGAUX, -3, ['Traitement des gencives', 48000])
  add(1206, -2, gums, { type: 'quote', displayableType: null, status: 'quote_under_review' }, margaux)

  documents.addGroup(margaux, { id: 1302, title: 'Médecines douces', emoji: '💆', createdAt: at(-1) })
  const osteopathy = invoice(6006, MARGAUX, -2, ['Séance d’ostéopathie', 6000])
  add(1203, -1, osteopathy, { status: 'document_under_review', documentGroupId: 1302 }, margaux)

  const sessions = prescription(6001, 'Yanis Haddad', -10, [
    'Rééducation de la cheville droite',
    '10 séances',
  ])
  add(1251, -3, sessions, { displayableType: 'prescription', status: 'document_under_review' }, yanis)
}
