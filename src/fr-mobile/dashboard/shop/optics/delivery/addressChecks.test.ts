import { isAddressLineValid, isPostalCodeFrench, isPostalCodeOneOf } from './addressChecks'

test.each([
  [isAddressLineValid, ['', ` ${'a'.repeat(38)} `], ['a'.repeat(39)]],
  [isPostalCodeFrench, ['01000', ' 98000 '], ['00100', '99100', '7501', '750011', '2A004']],
])('%p', (check, right, wrong) => {
  expect([right.filter(check), wrong.filter(check)]).toEqual([right, []])
})

test('an area is known by how its postal codes start', () => {
  expect(isPostalCodeOneOf(' 97400', ['971', '974'])).toBe(true)
  expect(isPostalCodeOneOf('69740', ['974'])).toBe(false)
  expect(isPostalCodeOneOf('97400')).toBe(false)
})
