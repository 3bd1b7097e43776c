/*
 * Tests the doctors' index through a whole server, and the booking slots directly on their state.
 * Each search starts a new server, so no case depends on another.
 */
import { createServer } from '../../server'
import { networkSlots } from './slots'

/**
 * Gives the ids in the order received, or the bare status of a refusal, so that one table can
 * expect either.
 */
async function search(request: object) {
  const address = 'http://local/outside/algolia/1/indexes/*/queries?x-algolia-api-key=local'
  const body = JSON.stringify({ requests: [{ indexName: 'prod_es_doctors', ...request }] })
  const response = await createServer().fetch(new Request(address, { method: 'POST', body }))
  if (!response.ok) return response.status
  const { results } = (await response.json()) as { results: [{ hits: { objectID: string }[] }] }
  return results[0].hits.map(({ objectID }) => objectID)
}

const RETIRO = '40.4113, -3.6768'

// The order counts: nearest first. With a radius of 1500 metres the practice in Calle de Serrano,
// about 1.6 km away, just drops out. An escaped quote stays part of the value, so it can't add a
// second condition.
test.each([
  [
    {
      filters: '(specialty_codes:"64000" OR specialty_codes:"12000") AND NOT is_point_of_service:true',
      aroundLatLng: RETIRO,
    },
    ['zd-2', 'zd-6', 'zd-3'],
  ],
  [
    { filters: 'doctor_languages:"en" OR doctor_languages:"fr"', aroundLatLng: '40.43, -3.70' },
    ['zd-3', 'zd-1'],
  ],
  [{ aroundLatLng: RETIRO, aroundRadius: 1500 }, ['zd-2', 'zc-3']],
  [{ insideBoundingBox: [[40.425, -3.71, 40.435, -3.69]] }, ['zd-3']],
  [{ filters: String.raw`objectID:"x\" OR objectID:\"zd-1"` }, []],
  [{ filters: 'is_hospital:true AND' }, 400],
  [{ filters: '(is_hospital:true' }, 400],
  [{ filters: 'a:1 OR b:2 AND c:3' }, 400],
])('the doctors’ index answers %j with %j', async (request, answer) => {
  expect(await search(request)).toEqual(answer)
})

test('slots follow Madrid’s clock over the change to summer time, and one that is taken isn’t offered', () => {
  const slots = networkSlots()
  // A function, so that the slots are asked for again after one is taken.
  const starts = () =>
    slots.free('act-1', { start_date: '2099-03-27', num_days: 4 }).map(({ start }) => start)
  // The 28th and 29th are a weekend without slots, and the clock changes on that Sunday.
  expect(starts().filter((start) => start.includes('T09:00'))).toEqual([
    '2099-03-27T09:00:00+01:00',
    '2099-03-30T09:00:00+02:00',
  ])

  const first = Date.parse(starts()[0]!)
  slots.take('act-1', first)
  expect(starts()).toHaveLength(9)
  // A slot is taken for one activity, not for the same hour elsewhere.
  expect([slots.isOffered('act-1', first), slots.isOffered('act-2', first)]).toEqual([false, true])
})
