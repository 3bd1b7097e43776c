import { waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { hasBabyAmong, useGetSpacesUserDataFR } from './useGetSpacesUserDataFR'

const server = withLocalServer()

test.each([
  ['nobody', [], undefined],
  ['a young partner only', [['partner', 2]], undefined],
  [
    'children of 2 and 9',
    [
      ['child', 9],
      ['child', 2],
    ],
    true,
  ],
  ['a child of 3', [['child', 3]], false],
] as const)('with %s, a space hears of a baby: %s', (_, family, expected) => {
  const year = new Date().getFullYear()
  const people = family.map(([type, age]) => ({ type, birthDate: `${year - age}-01-01` }))
  expect(hasBabyAmong(people)).toBe(expected)
})

test('a space knows the member by first name, once they have loaded', async () => {
  const { result } = renderApiHook(server, () => useGetSpacesUserDataFR(true), { as: 101 })
  expect(result.current).toBeUndefined()
  await waitFor(() => expect(result.current).toEqual({ firstName: 'Camille', gender: 'F', hasBaby: false }))
})
