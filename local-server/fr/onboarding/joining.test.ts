/*
 * Plays one story through the server's real routes: a new employee proves to be an existing member
 * who is exempted, and that member then takes up the policy. The steps build on each other, as
 * each request changes the same world.
 */
import { prehashPassword } from '../../../src/api-sdk/core/http/prehash'
import { day } from '../../http'
import { PASSWORD } from '../../people'
import { createServer } from '../../server'

const [INES, HUGO] = [130, 146]

test('who joins a company gives up the exemption from it, and stays covered until the new policy begins', async () => {
  const { world, fetch } = createServer()
  async function ask(userId: number, line: string, body?: object) {
    const [method, path] = line.split(' ')
    const { token } = world.openSession(world.accounts.find(({ id }) => id === userId)!)
    // Without a body, stringify returns undefined, which a GET request needs, since it may not
    // carry one.
    const init = { method, headers: { Authorization: `Bearer ${token}` }, body: JSON.stringify(body) }
    const answer = await fetch(new Request(`http://local/api${path}`, init))
    return answer.status === 204 ? undefined : answer.json()
  }

  const prehashed = prehashPassword(PASSWORD, new Uint8Array(64), 54)
  const number = { ssn: '193036912345605', prehashed_password: prehashed }
  // The number and the password are those of member 146, so the invitation of member 130 moves
  // there.
  await ask(INES, 'POST /migrate_existing_ssn_to_employee', number)
  expect(await ask(HUGO, 'GET /users/146/capabilities')).toMatchObject({
    employee_onboarding: true,
    exemption_onboarding: false,
  })

  const wanted = { contract_id: 501, employment_id: 930, insurance_profile_id: 246 }
  const policy = await ask(HUGO, 'POST /policies', wanted)
  // The first answer may have been lost.
  expect(await ask(HUGO, 'POST /policies', wanted)).toEqual(policy)
  await ask(HUGO, `POST /policies/${policy.id}/employee_completed_onboarding`)
  // The list must match in length too, so no exempted state may be left. The old cover ends the
  // day before the new one starts.
  expect(await ask(HUGO, 'GET /users/146/states')).toMatchObject([
    { type: 'beneficiary', is_active: true, end_date: day(9) },
    { type: 'employee', is_active: false, start_date: day(10), policy_id: policy.id },
  ])
})
