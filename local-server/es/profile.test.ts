/*
 * Checks which status the Spanish profile, family and paper routes answer, mostly at the limits of
 * what a member may do. Each row of the table names who asks, the request, its body and the status
 * expected. The test opens a session for that user directly and sends the request to a server in
 * the same process. The expectations rest on the ids, products and family ties of the sample
 * people.
 */
import { day } from '../http'
import { createServer } from '../server'

/**
 * Shifts today by some days, then lowers the year alone. bornAgo(25, -2) is somebody who turned 25
 * two days ago, just too old for a child.
 */
const bornAgo = (years: number, days = 0) => day(days).replace(/^\d+/, (year) => String(Number(year) - years))

const name = { first_name: 'Ana', last_name: 'Ruiz' }
const address = { street: 'Gran Vía 1', postal_code: '28013', city: 'Madrid' }
const married = { civil_status_with_primary: 'married' }
const child = { ...name, type: 'child', sex: 'F', birth_date: bornAgo(24) }
/**
 * The later type replaces 'child', while the age of 24 stays and suits an adult. Z is the right
 * letter for 12345678, whose remainder by 23 is 14; a row below swaps in A to be refused.
 */
const partner = { ...child, ...married, type: 'partner', nif: '12345678Z' }

test.each<[number, string, object | undefined, number]>([
  [6101, 'PATCH /users/6103/profile', name, 200],
  [6102, 'PATCH /users/6102/profile', name, 200],
  [6102, 'PATCH /users/6101/profile', name, 403],
  [6102, 'PATCH /users/6103/profile', name, 403],
  [6102, 'PATCH /users/6102/profile', address, 403],
  [6101, 'PATCH /users/6105/profile', name, 403],
  [6101, 'PATCH /users/6101/profile', { email: 'Irene.Iglesias@example.test' }, 400],
  [6102, 'POST /users/6102/civil_status', married, 204],
  [6101, 'POST /users/6103/civil_status', married, 400],
  [6101, 'POST /users/6101/dependents', child, 201],
  [6102, 'POST /users/6102/dependents', child, 403],
  [6109, 'POST /users/6109/dependents', child, 403],
  [6101, 'POST /users/6101/dependents', { ...child, birth_date: bornAgo(25, -2) }, 400],
  [6101, 'POST /users/6101/dependents', { ...child, birth_date: day(1) }, 400],
  [6101, 'POST /users/6101/dependents', { ...child, first_name: 'Carla', birth_date: '2021-01-19' }, 409],
  [6101, 'POST /users/6101/dependents', partner, 409],
  [6107, 'POST /users/6107/dependents', partner, 201],
  [6107, 'POST /users/6107/dependents', { ...partner, nif: '12345678A' }, 400],
  [6107, 'POST /users/6107/dependents', { ...partner, birth_date: bornAgo(17) }, 400],
  [6101, 'POST /users/6101/invite_dependent', { dependent_id: 6103, invite_email: 'leo@example.test' }, 409],
  [6101, 'GET /users/6101/download_insurance_certificate/6401', undefined, 200],
  [6101, 'GET /users/6101/download_insurance_certificate/6402', undefined, 404],
  [6101, 'GET /users/6101/download_ipid_document/6409', undefined, 404],
  [6102, 'GET /users/6101/download_ipid_document/6401', undefined, 403],
  [6109, 'GET /users/6109/download_general_conditions_document', undefined, 404],
  [0, 'GET /users/6101/download_general_conditions_document', undefined, 401],
])('%i’s %s with %j answers %i', async (userId, line, body, status) => {
  // A server for each row keeps what one row adds or renames out of the next.
  const server = createServer()
  const [method, path] = line.split(' ')
  const account = server.world.accounts.find(({ id }) => id === userId)
  // User 0 has no account, so the header reads 'Bearer undefined' and the row expects 401.
  const token = account && server.world.openSession(account).token
  const headers = { Authorization: `Bearer ${token}`, 'X-APP-LOCALE': 'es-ES' }
  // JSON.stringify gives undefined for an undefined body, which matters because a GET request with
  // a body throws.
  const request = new Request(`http://local/api${path}`, { method, headers, body: JSON.stringify(body) })
  expect((await server.fetch(request)).status).toBe(status)
})
