import type { Transaction } from '@/api-sdk/es/transactions'
import { formatDate } from '@/foundation/dates'
import { groupByMonth, isVoid, statusOf, titleOf, transactionWindow } from './transactions'

const transaction = (own: Partial<Transaction>): Transaction => ({
  ref: 'tx',
  name: '',
  amount: 100,
  status: 'accepted',
  effectiveAt: '2025-03-10T10:00:00',
  ...own,
})

test.each([
  ['2025-01-31', '2024-01-01', '2025-02-01'],
  ['2024-02-29', '2023-02-01', '2024-03-01'],
])('on %s the list runs from %s to %s', (today, ...days) => {
  expect(Object.values(transactionWindow(today)).map((day) => formatDate(day, 'yyyy-mm-dd'))).toEqual(days)
})

test('months keep the order of the answer, and their rows go from the newest', () => {
  const moments = [
    '2025-02-10T10:00:00',
    '2025-03-10T10:00:00',
    '2025-02-10T11:30:00+02:00',
    '2025-02-20T08:00:00Z',
  ]
  const months = groupByMonth(
    moments.map((effectiveAt, index) => transaction({ ref: `${index}`, effectiveAt })),
  )
  expect(months.map(({ data }) => data.map(({ ref }) => ref))).toEqual([['3', '0', '2'], ['1']])
})

test.each([
  ['declined', 'nursery', 'declined', true],
  ['expired', 'food', 'canceled', true],
  ['refunded', 'kivo_dravo', 'refund', false],
  ['accepted', 'nursery', 'recurring', false],
  ['accepted', 'kivo_tirvela', 'recurring', false],
  ['on_hold', 'gym', undefined, false],
])('%s under %s is labelled %s', (status, benefitType, label, isStruck) => {
  const one = transaction({ status, benefitType })
  expect([statusOf(one), isVoid(one)]).toEqual([label, isStruck])
})

test('a name has the first letter of each word raised, and no other changed', () => {
  expect(titleOf(transaction({ name: 'él ñandú de EMT' }))).toBe('Él Ñandú De EMT')
})
