/*
 * Checks the order of doctors with and without a position, and what becomes of one who has no
 * coordinates.
 */
import { mapAlgoliaItem } from '@/api-sdk/es/doctorRecords'
import { getSortedDoctorsByDistanceToPosition } from './doctorsByDistance'

const at = { lat: 40.4, lng: -3.7 }

test.each([
  [undefined, false, ['nowhere', 'far', 'near']],
  [at, false, ['near', 'far']],
  [at, true, ['near', 'far', 'nowhere']],
])('from %j (with those who are nowhere: %s) the doctors are %j', (position, withUnplaced, ids) => {
  // Given in the wrong order on purpose: "far" is 0.1 degrees north of the position, "near" only
  // 0.01.
  const doctors = [
    mapAlgoliaItem({ objectID: 'nowhere' }),
    mapAlgoliaItem({ objectID: 'far', _geoloc: { lat: 40.5, lng: -3.7 } }),
    mapAlgoliaItem({ objectID: 'near', _geoloc: { lat: 40.41, lng: -3.7 } }),
  ]
  const sorted = getSortedDoctorsByDistanceToPosition(doctors, position, withUnplaced)
  expect(sorted.map(({ kivoId }) => kivoId)).toEqual(ids)
})
