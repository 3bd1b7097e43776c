import { placesOf } from './places'

const [A, B, C, D] = ['Ana', 'Ben', 'Cleo', 'Dan']
const free = undefined

test.each([
  ['one missing: the middle is free', [A, B, C, D], 5, [free, A, B, C, D]],
  ['more missing: the players fill the middle', [A, B], 5, [A, B, free, free, free]],
  ['more players than places', [A, B, C, D], 3, [A, B, C]],
  ['nobody is needed', [A, B], 0, []],
])('%s', (_, players, minCompetitors, places) => {
  expect(placesOf(players, minCompetitors)).toEqual(places)
})
