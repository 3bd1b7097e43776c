/*
 * Builds the sample claims of one member and the papers that belong to them. The claims cover
 * three outcomes: in review, partly reimbursed and not paid. Their dates count back from today.
 */
import type { ReimbursementRequest } from '../../../src/api-sdk/es/claims'
import type { Paper } from '../../common/paper'
import { StoredFile } from '../../common/storedFile'
import { day } from '../../http'
import { MADE_UP } from '../papers'

/**
 * Documents hold the stored file here, while the API's type describes what toAnswer makes of it.
 */
export interface Request extends Omit<ReimbursementRequest, 'documents'> {
  /** Who sent it. */
  userId: number
  documents: { id: number; typeToDisplay: string | null; file: StoredFile }[]
}

/**
 * at(-1, '17:05') is yesterday's date followed by T17:05:00Z.
 */
const at = (offset: number, time: string) => `${day(offset)}T${time}:00Z`

/**
 * The single item's price is also the total, so the two can't differ.
 */
const invoice = (issuer: string, patient: string, item: string, total: string): Paper => ({
  kind: 'invoice',
  title: 'Factura',
  issuer: [issuer, 'Madrid'],
  facts: [`Paciente: ${patient}`],
  rows: [[item, total]],
  total: ['Total', total],
  footer: MADE_UP,
})

const prescription: Paper = {
  kind: 'prescription',
  title: 'Receta',
  issuer: ['Centro Médico Olivo', 'Madrid'],
  facts: ['Paciente: Leo'],
  rows: [['Fisioterapia de rodilla', '5 sesiones']],
  footer: MADE_UP,
}

/**
 * Without a type the document has null, which toAnswer passes on unchanged.
 */
const document = (id: number, paper: Paper, typeToDisplay: string | null = null) => ({
  id,
  typeToDisplay,
  file: new StoredFile(paper),
})

/**
 * Named because the English translations use these texts as keys; a changed wording still finds
 * its translation.
 */
export const NOTES = {
  limit: 'El límite anual de gafas es de 90\u00a0€.',
  noInvoice: 'Falta la factura.',
}

/**
 * New objects at each call, since settling changes them. The order is newest first, as new claims
 * go in front. Amounts fit the papers: 14900 cents is the invoice of 149,00 €, and 9000 is the
 * limit of 90 € in the note.
 */
export const sampleRequests = (): Request[] => [
  {
    id: 6703,
    userId: 6101,
    createdAt: at(-1, '17:05'),
    status: 'in_review',
    specialty: 'Physiotherapy',
    dependent: { firstName: 'Leo' },
    settlements: [],
    documents: [
      document(6713, invoice('Fisio Lavapiés', 'Leo', 'Sesión de fisioterapia', '45,00 €')),
      document(6714, prescription),
    ],
  },
  {
    id: 6702,
    userId: 6101,
    createdAt: at(-34, '09:40'),
    status: 'payment_submitted',
    specialty: 'Optics',
    dependent: { firstName: 'Marta' },
    doctorName: 'Óptica Levante',
    reimbursementCoverage: 'partially_reimbursed',
    noteToUser: NOTES.limit,
    settlements: [
      { amountInvoicedInCents: 14900, amountReimbursedByKivoInCents: 9000, updatedAt: at(-29, '08:00') },
    ],
    documents: [document(6712, invoice('Óptica Levante', 'Marta', 'Gafas graduadas', '149,00 €'), 'Factura')],
  },
  {
    id: 6701,
    userId: 6101,
    createdAt: at(-70, '18:20'),
    status: 'processed_not_paid',
    specialty: null,
    dependent: { firstName: 'Andrés' },
    reimbursementCoverage: 'not_reimbursed',
    noteToUser: NOTES.noInvoice,
    settlements: [
      { amountInvoicedInCents: 4500, amountReimbursedByKivoInCents: 0, updatedAt: at(-66, '10:00') },
    ],
    documents: [],
  },
]
