/*
 * Checks through real requests that family members reach their own records and are refused those
 * of others. `start` gives each test a fresh server with its sample data, so a change in one test
 * doesn't reach another. `send` makes a request as a given user, and `read` parses the answer.
 */
import { createServer } from '../server'
import { beFamilies } from './families'

function start() {
  const server = createServer()
  function send(userId: number, line: string) {
    // The line is split at spaces, so a path must not contain one.
    const [method, path] = line.split(' ')
    // Id 0 belongs to no account, so the request goes out without a session.
    const account = server.world.accounts.find(({ id }) => id === userId)
    const headers = {
      'X-APP-LOCALE': 'nl-BE',
      Authorization: account ? `Bearer ${server.world.openSession(account).token}` : '',
    }
    return server.fetch(new Request(`http://local/api${path}`, { method, headers }))
  }
  const read = async (userId: number, path: string) => (await send(userId, `GET ${path}`)).json()
  return { server, send, read }
}

/**
 * The key is JSON inside a query value, so its quotes and braces have to be encoded.
 */
const details = (policyId: number, id: number) =>
  `/journal/care_event_details?care_event_key=${encodeURIComponent(JSON.stringify({ policy_id: policyId, care_event_id: id }))}`

// Another family's record gives 403. Event 3002 belongs to policy 2401, so asking for it under
// 2420 gives 404 instead. Document 3204 is the family's own but medical, so the insurance route
// doesn't find it.
test.each([
  [`GET ${details(2401, 3002)}`, 200],
  [`GET ${details(2420, 3090)}`, 403],
  [`GET ${details(2420, 3002)}`, 404],
  ['GET /journal/care_event_details?care_event_key=3002', 400],
  ['GET /users/2103/health_coverage', 200],
  ['GET /users/2120/health_coverage', 403],
  ['GET /users/2102/dependents', 403],
  ['GET /user_documents/3290/care_events', 403],
  ['GET /insurance_documents/3290/public_uri', 403],
  ['GET /insurance_documents/3204/public_uri', 404],
  ['POST /users/2101/reimbursement_request/3590/archive', 403],
])('Lotte’s %s answers %i, and nobody’s 401', async (line, status) => {
  const { send } = start()
  expect([(await send(2101, line)).status, (await send(0, line)).status]).toEqual([status, 401])
})

test('the lists hold one family, without those who forbid it', async () => {
  const { server, read } = start()
  const seenByKarim = async () => ({
    cares: (await read(2102, '/journal/care_events')).map(
      ({ key }: { key: { care_event_id: number } }) => key.care_event_id,
    ),
    documents: (await read(2102, '/user_documents')).map(({ id }: { id: number }) => id),
  })
  // The order is compared too, not just which ids are there.
  expect(await seenByKarim()).toEqual({
    cares: [3003, 3001, 3004, 3002],
    documents: [3203, 3202, 3201, 3204],
  })

  // Pushed straight into the state that the routes read, so it takes effect on the next request
  // without a restart.
  server.world.state(beFamilies).privacySettings.push({
    userId: 2101,
    insuranceProfileId: 2201,
    subjectInsuranceProfileId: 2202,
    type: 'forbids_access_to_insurance_data',
    value: true,
  })
  // Events 3001 and 3002 and document 3201 disappear; the others keep their order.
  expect(await seenByKarim()).toEqual({ cares: [3003, 3004], documents: [3203, 3202, 3204] })
})

test('every document opens at its public address, without a sign-in', async () => {
  const { server, read } = start()
  for (const path of ['insurance_documents/3201', 'insurance_documents/3202', 'medical_documents/3203']) {
    // The address is fetched without any headers, so the secret in it has to be enough.
    const file = await server.fetch(new Request(await read(2101, `/${path}/public_uri`)))
    expect(await file.text()).toMatch(/^%PDF-/)
  }
})
