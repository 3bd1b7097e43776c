import { act } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import type { QueryResult } from '@/api-sdk/core'
import { storage } from '@/foundation/storage'
import { forgetAppointment, useChangedAppointments, type AppointmentKind } from './appointmentNotes'

type Visit = { id: number; start: number }
const kind: AppointmentKind<Visit> = {
  key: 'TEST',
  shape: { id: 'number', start: 'number' },
  idOf: ({ id }) => id,
  startOf: ({ start }) => start,
}
const server = withLocalServer()
const HOUR = 3_600_000
const [soon, later] = [Date.now() + HOUR, Date.now() + 2 * HOUR]
let answeredAt = 0

/** What the member reads after these lists, each newer than the one before unless it says otherwise. */
function tellAfter(lists: { data?: Visit[]; dataUpdatedAt?: number; isIncomplete?: boolean }[]) {
  let answer = {}
  const { result, rerender } = renderApiHook(server, () =>
    useChangedAppointments(kind, answer as QueryResult<Visit[]>),
  )
  for (const list of lists) {
    answer = { isSuccess: list.data !== undefined, dataUpdatedAt: ++answeredAt, ...list }
    rerender({})
  }
  return result.current.map(({ item, isGone }) => [item.id, isGone ? 'gone' : item.start])
}

const [first, second] = [
  { id: 1, start: soon },
  { id: 2, start: later },
]

test.each<[string, Parameters<typeof tellAfter>[0], unknown[]]>([
  ['booked', [{ data: [first] }, { data: [first, second] }], []],
  ['cancelled', [{ data: [first, second] }, { data: [second] }], [[1, 'gone']]],
  ['moved', [{ data: [first] }, { data: [{ ...first, start: later }] }], [[1, later]]],
  [
    'moved, then cancelled',
    [{ data: [first] }, { data: [{ id: 1, start: later }] }, { data: [] }],
    [[1, 'gone']],
  ],
  ['back again', [{ data: [first] }, { data: [] }, { data: [first] }], []],
  ['over', [{ data: [{ id: 1, start: Date.now() - 1 }] }, { data: [] }], []],
  ['in a list with a broken row', [{ data: [first] }, { data: [], isIncomplete: true }], []],
  ['in a list that failed', [{ data: [first] }, {}], []],
  ['in a list from before', [{ data: [first] }, { data: [], dataUpdatedAt: 0 }], []],
])('an appointment that is %s', (_case, lists, told) => {
  expect(tellAfter(lists)).toEqual(told)
})

test('what was read, or changed here, isn’t told, and the next change of it is', () => {
  tellAfter([{ data: [first, second] }, { data: [second] }])
  act(() => forgetAppointment(kind, 1))
  act(() => forgetAppointment(kind, 2))
  // From before the change.
  expect(tellAfter([{ data: [first, second] }])).toEqual([])
  answeredAt = Date.now()
  const moved = { id: 2, start: soon }
  expect(tellAfter([{ data: [moved] }])).toEqual([])
  expect(tellAfter([{ data: [second] }])).toEqual([[2, later]])
})

test('what another version of the app has left costs only the news', () => {
  storage.setObject(kind.key, { noted: 'x' })
  expect(tellAfter([{ data: [first] }, { data: [] }])).toEqual([[1, 'gone']])
})
