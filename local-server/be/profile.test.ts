import { createServer } from '../server'

const address = { street: 'Meir 1', postal_code: '2000', city: 'Antwerpen' }
const iban = { iban: 'BE62 5100 0754 7061' }
const refusal = { type: 'forbids_access_to_insurance_data', value: true }

test.each<[number, string, object | undefined, number]>([
  [2101, 'PATCH /users/2103/profile', iban, 200],
  [2102, 'PATCH /users/2102/profile', iban, 200],
  [2102, 'PATCH /users/2101/profile', iban, 403],
  [2102, 'PATCH /users/2103/profile', { first_name: 'Nora', last_name: 'Benali' }, 403],
  [2102, 'PATCH /users/2102/profile', address, 403],
  [2101, 'PATCH /users/2120/profile', iban, 403],
  [2101, 'PATCH /users/2101/profile', { iban: 'BE62510007547016' }, 400],
  [2101, 'PATCH /users/2101/profile', { email: 'Fien.Wouters@example.test' }, 400],
  [2101, 'POST /privacy/2101', { ...refusal, subject_insurance_profile_id: 2220 }, 403],
  [2102, 'POST /privacy/2101', { ...refusal, subject_insurance_profile_id: 2202 }, 403],
  [2102, 'POST /dependents/upgrade', { coverage_module_name: 'plus' }, 403],
  [2101, 'GET /users/2101/dependents/2320/assur_pharma_barcode?width=800&height=200', undefined, 404],
  [2101, 'GET /users/2101/attestation?on_date=2022-01-31', undefined, 422],
])('%i’s %s with %j answers %i', async (userId, line, body, status) => {
  const server = createServer()
  const [method, path] = line.split(' ')
  const account = server.world.accounts.find(({ id }) => id === userId)
  const headers = { Authorization: `Bearer ${account && server.world.openSession(account).token}` }
  const request = new Request(`http://local/api${path}`, { method, headers, body: JSON.stringify(body) })
  expect((await server.fetch(request)).status).toBe(status)
})
