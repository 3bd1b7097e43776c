import { withLocalServer } from '@test/server'
import type { Hit } from '@/platform/searchService'
import { algoliaGeoParametersForCoordinates, SearchClient } from './SearchClient'

const server = withLocalServer()

test.each([
  ['hits', undefined, ['Salbutamol 100 µg']],
  ['no list of hits', { body: { results: [{}] } }, []],
  ['a failure', { status: 500 }, null],
])('a search that gets %s', async (_, fault, expected) => {
  if (fault) server.fault({ path: '/outside/algolia/*', ...fault })
  const client = SearchClient({
    indexName: 'prod_fr_medicines',
    mapItem: (hit: Hit<{ name: string }>) => hit.name,
  })
  const onResults = jest.fn()
  expect(await client.search('salbu', undefined, onResults, null)).toEqual(expected)
  expect(onResults.mock.calls).toEqual(expected ? [[expected]] : [])
})

test.each([
  [{ lat: 50.85, lng: 4.35 }, { aroundLatLng: '50.85, 4.35' }],
  [{ lat: 0, lng: 4.35 }, { aroundLatLngViaIP: true }],
])('placing a search at %j', (coordinates, place) => {
  expect(algoliaGeoParametersForCoordinates(coordinates)).toEqual({ aroundRadius: 'all', ...place })
})
