import { shortenAddress, withNewest } from './suggestions'

test.each([
  ['12 rue de la Paix, Paris', '12 rue de la Paix'],
  ['3 bis, avenue des Lilas, Lyon', '3 bis, avenue des Lilas'],
  ['Place Bellecour, Lyon', 'Place Bellecour, Lyon'],
  [null, undefined],
])('%s is shortened to %s', (address, short) => {
  expect(shortenAddress(address)).toBe(short)
})

const place = (label: string) => ({ id: label, label, coordinates: { lat: 45, lng: 4 } })

test.each([
  ['ABCDEF', 'N', 'NABCDE'],
  ['ABC', 'B', 'BAC'],
  ['ABCDEF', 'B', 'BACDEF'],
])('the history %s becomes, after %s, %s', (before, chosen, after) => {
  const history = withNewest(before.split('').map(place), place(chosen))
  expect(history.map(({ label }) => label).join('')).toBe(after)
})
