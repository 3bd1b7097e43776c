/*
 * Sends claims, authorisations and reads through the whole server and checks the status codes.
 * Each request gets a new server, so no case sees what another one stored.
 */
import { createServer } from '../../server'

function send(userId: number, path: string, init: RequestInit = {}) {
  const { world, fetch } = createServer()
  const { token } = world.openSession(world.accounts.find(({ id }) => id === userId)!)
  // No content type is set: Request derives it from the form, with the boundary that the server
  // needs to split the parts.
  const headers = { 'X-APP-LOCALE': 'es-ES', Authorization: `Bearer ${token}` }
  return fetch(new Request(`http://local/api${path}`, { ...init, headers }))
}

async function upload(path: string, pages: number, fields: Record<string, string>) {
  const body = new FormData()
  // The parts must be named "attachment", or readAttachments refuses them.
  for (let page = 0; page < pages; page++) body.append('attachment', new Blob(['%PDF-1.7']), 'page.pdf')
  for (const [name, value] of Object.entries(fields)) body.append(name, value)
  return (await send(6101, path, { method: 'POST', body })).status
}

// Each case changes one thing in a valid claim. A claim names the patient by user id, 6103, so the
// family entry's id is refused.
test.each([
  ['both papers', 2, {}, 201],
  ['no prescription', 1, {}, 400],
  ['a prescription that is not asked for', 2, { specialty_name: 'Dental' }, 400],
  ['an unknown specialty', 2, { specialty_name: 'physiotherapy' }, 400],
  ['the id of the family entry', 2, { dependent_id: '6303' }, 403],
  ['a person of another family', 2, { dependent_id: '6105' }, 403],
])('a claim with %s', async (_, pages, fields, status) => {
  const claim = { specialty_name: 'Physiotherapy', dependent_id: '6103', ...fields }
  expect(await upload('/reimbursement_requests', pages, claim)).toBe(status)
})

// Here it is the other way round: the family entry's id passes and the user id is refused. The
// care act requires a report, hence two pages.
test.each([
  [
    'a hospital and its doctor',
    2,
    { hospital_id: 'zh-1', performer_id: 'zd-5', performer_is_clinic: 'false' },
    201,
  ],
  ['no report', 1, {}, 400],
  ['the user id', 2, { dependent_id: '6103' }, 403],
  ['a clinic for a hospital', 2, { hospital_id: 'zc-1' }, 400],
  ['a doctor for a clinic', 2, { performer_id: 'zd-5', performer_is_clinic: 'true' }, 400],
  ['a field that reads "null"', 2, { hospitalization_overnight: 'null' }, 400],
])('an authorisation with %s', async (_, pages, fields, status) => {
  const request = { dependent_id: '6303', service_id: '41000-210', ...fields }
  expect(await upload('/users/6101/authorizations', pages, request)).toBe(status)
})

test.each(['/files/6712.pdf', '/users/6101/reimbursement_requests', '/users/6101/iban'])(
  '%s is for its owner alone',
  async (path) => {
    // The same path is read by its owner, then by a member of another family.
    expect([(await send(6101, path)).status, (await send(6105, path)).status]).toEqual([200, 403])
  },
)
