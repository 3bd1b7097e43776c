/*
 * Pins both limits: more than 20 entries, and over ten places from the member to the count.
 */
import { invitationRow } from './rows'

test.each([
  ['the member in its middle', 21, 10, 13],
  ['the member near its end', 21, 11, undefined],
  ['without the member', 25, -1, 2],
  ['a short league', 20, 0, undefined],
])('where a league invites between its rows: %s', (_, entries, selfIndex, row) => {
  expect(invitationRow(entries, selfIndex)).toBe(row)
})
