import { answer } from '../http'
import { createServer } from '../server'
import { frMembers, toBeneficiary } from './members'

const server = createServer((world) => {
  const members = world.state(frMembers)
  world.api
    .get('/try/policy/:policyId', (c) => answer(members.myPolicy(c)))
    .get('/try/contract/:contractId', (c) => answer(members.myContract(c)))
    .get('/try/profile/:insuranceProfileId', (c) => answer(toBeneficiary(members.familyProfile(c))))
    .get('/try/user/:userId', (c) => answer(members.familyUser(c).user))
})

test.each([
  [102, 'policy/401', 200],
  [171, 'policy/401', 403],
  [148, 'policy/undefined', 403],
  [601, 'policy/401', 403],
  [102, 'contract/501', 200],
  [171, 'contract/501', 403],
  [101, 'profile/203', 200],
  [140, 'profile/201', 403],
  [101, 'user/103', 200],
  [148, 'user/148', 200],
  [148, 'user/147', 403],
])('member %i asking for %s gets %i', async (id, path, status) => {
  const { token } = server.world.openSession(server.world.accounts.find((account) => account.id === id)!)
  const request = new Request(`http://local/api/try/${path}`, {
    headers: { Authorization: `Bearer ${token}` },
  })
  expect((await server.fetch(request)).status).toBe(status)
})

test('everybody of France on the start page is a member, and a change stays in its own world', () => {
  const members = server.world.state(frMembers)
  const french = server.world.accounts.filter(({ country, story }) => country === 'fr' && story)
  expect(french.filter(({ id }) => !members.byId(id))).toEqual([])

  members.byId(101)!.user.address!.city = 'Paris'
  expect(createServer().world.state(frMembers).byId(101)?.user.address?.city).toBe('Lyon')
})
