import { convertObjectKeysToCamelCase, convertObjectKeysToSnakeCase } from './caseConversion'
import { search, url } from './url'

test.each([undefined, null, '', 0, NaN, '.', '..'])('a path with %p in it is not ready', (value) => {
  expect(search(url`/users/${1}/claims/${value}`, { page: 1 }).ready).toBe(false)
})

test('outside text stays inside its segment or parameter', () => {
  expect(url`/claims/${'../42?x#'}/${'\ud83d'}`).toEqual({
    text: '/claims/..%2F42%3Fx%23/%EF%BF%BD',
    ready: true,
  })
  const params = { email: 'a+b&c@d', none: undefined, empty: '', offset: 0, all: false, id: [1, 2] }
  expect(search('/find?v=2', params).text).toBe('/find?v=2&email=a%2Bb%26c%40d&offset=0&all=false&id=1&id=2')
})

test('names are converted at every depth; data keys and values are not', () => {
  const kept = {
    '185057800608491': 1,
    '2026-01-31': 2,
    'prend le temps': 3,
    'a1b2-c3_d4': 4,
    day: new Date(0),
  }
  const wire = { first_name: 'a_b', rows: [{ large_1600: null, ...kept }] }
  const app = { firstName: 'a_b', rows: [{ large1600: null, ...kept }] }
  expect(convertObjectKeysToCamelCase(wire)).toEqual(app)
  expect(convertObjectKeysToSnakeCase(app)).toEqual(wire)
  const odd = JSON.parse('{"_geoloc":1,"objectID":2,"__proto__":{"admin":true}}')
  expect(convertObjectKeysToCamelCase(odd)).toEqual({ geoloc: 1, objectId: 2, proto: { admin: true } })
})
