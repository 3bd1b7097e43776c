import type { UserDocument } from '../../src/api-sdk/be/records/document'
import type { Paper } from '../common/paper'
import { StoredFile, type Content } from '../common/storedFile'
import { day } from '../http'
import type { Document } from './records'

const written = (offset: number) => day(offset).split('-').reverse().join('/')

const invoice = (patient: string, on: number, rows: Paper['rows'], total: string): Paper => ({
  kind: 'invoice',
  title: 'Factuur',
  issuer: ['Praktijk Zuid', 'Amerikalei 52, 2000 Antwerpen'],
  facts: [`Patiënt: ${patient}`, `Datum: ${written(on)}`],
  rows,
  total: ['Totaal', total],
})

const prescription = (on: number, ...lines: string[]): Paper => ({
  kind: 'prescription',
  title: 'Voorschrift',
  issuer: ['Dr. An Verhoeven', 'Kasteelpleinstraat 9, 2000 Antwerpen'],
  facts: ['Patiënt: Noor Benali', `Datum: ${written(on)}`],
  rows: lines.map((line) => [line]),
})

const listing = (): Paper => ({
  kind: 'mutuality_listing',
  title: 'Overzicht van de terugbetalingen',
  issuer: ['Mutualiteit De Linde', 'Lindelei 3, 2018 Antwerpen'],
  facts: ['Lid: Karim Benali', `Datum: ${written(-10)}`],
  rows: [['Klinische biologie', '€ 39,00']],
  note: 'Pagina 1 van 2',
})

export type NewDocument = Pick<UserDocument, 'userId' | 'type'> & Partial<UserDocument>

export function toDocument(id: number, content: Content, fields: NewDocument): Document {
  const file = new StoredFile(content)
  return {
    id,
    subType: null,
    policyScopedNumber: null,
    status: 'in_progress',
    createdAt: new Date().toISOString(),
    rejectionContent: null,
    contentType: file.contentType,
    file,
    ...fields,
  }
}

export const sampleDocuments = (): Document[] => [
  toDocument(3203, prescription(-2, 'Amoxicilline 250 mg, siroop, 7 dagen'), {
    userId: 2103,
    type: 'prescription',
    policyScopedNumber: 16,
    createdAt: `${day(-1)}T17:05:00Z`,
  }),
  toDocument(3202, listing(), {
    userId: 2102,
    type: 'mutuality_listing',
    policyScopedNumber: 15,
    status: 'rejected',
    createdAt: `${day(-9)}T12:30:00Z`,
    rejectionContent: 'De tweede pagina ontbreekt.',
  }),
  toDocument(
    3201,
    invoice(
      'Lotte Peeters',
      -40,
      [
        ['560011 Individuele zitting (2)', '€ 60,00'],
        ['Nekkussen', '€ 30,00'],
      ],
      '€ 90,00',
    ),
    {
      userId: 2101,
      type: 'generic_invoice',
      policyScopedNumber: 14,
      status: 'processed',
      createdAt: `${day(-38)}T18:20:00Z`,
    },
  ),
  toDocument(3204, prescription(-45, 'Kinesitherapie, 9 zittingen'), {
    userId: 2103,
    type: 'prescription',
    policyScopedNumber: 12,
    status: 'processed',
    createdAt: `${day(-44)}T09:10:00Z`,
  }),
  toDocument(3290, invoice('Fien Wouters', -3, [['Vaccin', '€ 48,00']], '€ 48,00'), {
    userId: 2120,
    type: 'generic_invoice',
    policyScopedNumber: 1,
  }),
]
