import type { UserDocument } from '@/api-sdk/be/records/document'
import type { ReimbursementRequest } from '@/api-sdk/be/records/reimbursementRequest'
import { placeOf } from './papers'

const today = '2026-03-31'
const paper = (type: string, status: string, createdAt = '2026-03-20T09:00:00Z') =>
  ({ id: 1, userId: 2103, type, status, createdAt }) as UserDocument
const blocked = { id: 2, beneficiaryId: 2103, createdAt: '2026-03-20T09:00:01Z' } as ReimbursementRequest

test.each([
  ['an invoice that is examined', paper('generic_invoice', 'in_progress'), 'now'],
  ['its prescription', paper('prescription', 'in_progress'), undefined],
  ['an invoice that has become a care', paper('generic_invoice', 'processed'), undefined],
  ['a quote that was answered elsewhere', paper('detailed_quote', 'processed'), 'past'],
  ['a declared illness', paper('severe_illness_declaration', 'processed'), 'past'],
  ['a refused prescription', paper('prescription', 'rejected'), 'actionRequired'],
  ['one that was refused long ago', paper('prescription', 'rejected', '2026-02-27T09:00:00Z'), 'past'],
  ['a status that is newer than the app', paper('generic_invoice', 'archived'), undefined],
])('%s has its place in the journal', (_, document, place) =>
  expect(placeOf(document, [], today)).toBe(place),
)

test('a blocked request stands for its papers, but not for a refused one, which may be another claim’s', () => {
  const invoice = paper('generic_invoice', 'in_progress')
  expect([placeOf(invoice, [blocked], today), placeOf(invoice, undefined, today)]).toEqual([
    undefined,
    undefined,
  ])
  expect(placeOf({ ...invoice, userId: 2101 }, [blocked], today)).toBe('now')
  expect(placeOf(invoice, [{ ...blocked, isArchived: true }], today)).toBeUndefined()
  expect(placeOf({ ...invoice, status: 'rejected' }, [blocked], today)).toBe('actionRequired')
})
