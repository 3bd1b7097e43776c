import {
  getDestination,
  getMapViewRegionFromCoordinatesAndDistance,
} from '@/shared/common-mobile/places/distances'
import { circleFor, regionReaching } from './regions'
import { mapToHealthProfessional, orderForMap } from './searchResults'

const home = { lat: 45.75, lng: 4.84 }
const hit = (
  objectId: string,
  healthProfessionalId: number,
  metres?: number,
  reviewRating: number | null = null,
) => ({
  objectId,
  healthProfessionalId,
  reviewRating,
  geoloc: metres === undefined ? undefined : getDestination(home, metres, 0),
})

test.each([
  [
    'by distance, ties as they came, no position last',
    [hit('a', 1, 900), hit('b', 2), hit('c', 3, 900), hit('d', 4, 300)],
    'dacb',
  ],
  [
    'the recommended first, and a rating of 0 is none',
    [hit('a', 1, 200), hit('b', 2, 3000, 4.8), hit('c', 3, 500, 0)],
    'bac',
  ],
  [
    'once at each position',
    [hit('a', 1, 200), hit('b', 1, 200), hit('c', 1, 400), hit('d', 1), hit('e', 1)],
    'acde',
  ],
])('the order of the map: %s', (_, hits, order) => {
  expect(
    orderForMap(hits, home)
      .map(({ objectId }) => objectId)
      .join(''),
  ).toBe(order)
})

test('without a centre there is no distance', () => {
  expect(orderForMap([hit('a', 1, 900), hit('b', 2, 100)]).map(({ distance }) => distance)).toEqual([
    undefined,
    undefined,
  ])
})

test.each([
  [3, null, false],
  [0, 4.8, false],
  [3, 4.8, true],
])('%s reviews rated %s make a review: %s', (reviewCompletedCount, reviewRating, hasReview) => {
  const { placeOfPractices } = mapToHealthProfessional({ objectId: 'a', reviewCompletedCount, reviewRating })
  expect(Boolean(placeOfPractices[0]?.review)).toBe(hasReview)
})

test('the map zooms out only for a first result beyond 1200 m', () => {
  expect(regionReaching(home, 1200)).toBeUndefined()
  expect(regionReaching(undefined, 5000)).toBeUndefined()
  expect(regionReaching(home, 3000)?.latitudeDelta).toBeCloseTo(6600 / 111_150, 4)
})

test.each([
  [1999, undefined],
  [2001, 1000],
  [7499, 1000],
  [7501, 3750],
])('a region %s m wide has a circle of %s m', (width, radius) => {
  expect(circleFor(getMapViewRegionFromCoordinatesAndDistance(home, width))?.radius).toBe(radius)
})
