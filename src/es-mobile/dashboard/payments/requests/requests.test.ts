import type { ReimbursementRequest } from '@/api-sdk/es/claims'
import type { EsT } from '../../../typed'
import { listRequests, sectionsOf, subtitleOf } from './requests'

/** The key's last word, then the values. */
const t = ((key: string, values = {}) => [key.split('.').at(-1), ...Object.values(values)].join(' ')) as EsT

const sent = (id: number, day: string, fields: Partial<ReimbursementRequest> = {}): ReimbursementRequest => ({
  id,
  createdAt: `${day}T12:00:00Z`,
  status: 'payment_submitted',
  documents: [],
  ...fields,
})

const paid = (invoiced: number, reimbursed: number, day = '2024-04-01') => ({
  amountInvoicedInCents: invoiced,
  amountReimbursedByKivoInCents: reimbursed,
  updatedAt: `${day}T12:00:00Z`,
})

test('requests in progress come first, the others by month, and all are numbered from the oldest', () => {
  const requests = [
    sent(1, '2023-03-10'),
    sent(3, '2024-03-20', { specialty: 'Optics' }),
    sent(4, '2024-01-10', { status: 'a_new_status' }),
    sent(5, '2024-03-10', { specialty: 'Acupuncture' }),
  ]
  const sections = sectionsOf(listRequests(requests, undefined, t), t)
  expect(sections.map(([title, group]) => [title, group.map(({ requestTitle }) => requestTitle)])).toEqual([
    ['inProgressSectionHeader', ['cardTitleIfNotSpecialty 2']],
    [expect.stringContaining('2024'), ['optics', 'cardTitleIfNotSpecialty 3']],
    [expect.stringContaining('2023'), ['cardTitleIfNotSpecialty 1']],
  ])
})

test('settlements add up, and the latest gives the day', () => {
  const settlements = [paid(4000, 3000), paid(5000, 4550, '2024-05-02'), paid(1000, 0)]
  expect(listRequests([sent(1, '2024-03-10', { settlements })], undefined, t)[0]?.settled).toEqual({
    amountDue: 10000,
    amountReimbursed: 7550,
    dateReimbursedRequest: '2024-05-02T12:00:00Z',
  })
})

test('a refusal may come without amounts, and whoever is alone reads only other people’s names', () => {
  const refused = {
    settlements: [],
    reimbursementCoverage: 'not_reimbursed',
    dependent: { firstName: 'Marta' },
  }
  const requests = [
    sent(1, '2024-03-10', refused),
    sent(2, '2024-03-09', { dependent: { firstName: 'Leo' } }),
  ]
  expect(
    listRequests(requests, 'Marta', t).map(({ outcome, careReceiver }) => [outcome, careReceiver]),
  ).toEqual([
    ['notReimbursed', undefined],
    [undefined, 'Leo'],
  ])
})

test.each<[Partial<ReimbursementRequest>, RegExp]>([
  [{ settlements: [paid(10000, 7550)] }, /Done \D*75[.,]50/],
  [{ settlements: [paid(10000, 7550)], status: 'processed_not_paid' }, /NotPaidYet \D*75[.,]50/],
  [{ settlements: [paid(4500, 0)], status: 'processed_not_paid' }, /NotReimbursed Mar\s10/],
  [{ settlements: [] }, /InProgress/],
  [{ settlements: [], status: 'processed_not_paid' }, /InProgress/],
  [{ settlements: null }, /InProgress/],
  [{ settlements: null, status: 'in_review', noteToUser: 'Falta la receta.' }, /Falta la receta/],
  [{ settlements: [paid(4500, 4500)], status: 'in_review' }, /InProgress/],
  [{ createdAt: '2024-05-01T12:00:00Z' }, /today/],
])('%j reads %s', (fields, subtitle) => {
  const listed = listRequests([sent(1, '2024-03-10', fields)], undefined, t)
  expect(listed.map((request) => subtitleOf(request, '2024-05-01', t))).toEqual([
    expect.stringMatching(subtitle),
  ])
})
