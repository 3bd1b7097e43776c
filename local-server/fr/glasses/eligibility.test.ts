/*
 * Asks a fresh local server, over its own API, whether a member may order glasses, and checks that
 * the remaining-usages answer agrees with the eligibility answer. Each case first shapes the
 * shared world state (a claim, or an order placed here), then passes that same server to the
 * helper, which signs the member in and reads both endpoints. The clock is fixed because the
 * two-year rule compares dates with today.
 */
import type { RemainingUsage } from '../../../src/api-sdk/fr/insurance/remainingUsage'
import { createServer } from '../../server'
import { frClaims } from '../claims/claims'
import { frMembers } from '../members'
import { frOpticians } from './eligibility'

const CAMILLE = 101
const HER_GLASSES = 9004

// Every expected date counts from this day. The fake clock still advances with real time, so that
// code waiting on a timer doesn't hang.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-06-15T12:00'), advanceTimers: true }))

/** What the store says of a member, and whether their cover says that no pair is left. */
async function ask(userId: number, { fetch, world } = createServer()) {
  const account = world.accounts.find(({ id }) => id === userId)
  if (!account) throw new Error(`Nobody has the id ${userId}`)
  const headers = { Authorization: `Bearer ${world.openSession(account).token}` }
  const get = async <Answer>(path: string) =>
    (await fetch(new Request(`http://local/api${path}`, { headers }))).json() as Promise<Answer>

  const { problem, forfait_renewal_date: until } =
    await get<Record<'problem' | 'forfait_renewal_date', string | null>>('/eyewear/user_eligibility')
  // Usages are filed under the insurance profile, not the user, so the id is looked up in the
  // world first.
  const profileId = world.state(frMembers).byId(userId)?.profile?.id
  const usages = await get<{ short_code: string; is_limit_reached: RemainingUsage['isLimitReached'] }[]>(
    `/insurance_profiles/${profileId}/remaining_usages`,
  )
  const glasses = usages.find(({ short_code }) => short_code === 'GLASSES')
  return { problem, until, isUsedUp: glasses?.is_limit_reached }
}

test.each([
  ['may order', 102, null],
  ['isn’t linked to Social Security', 141, 'teletransmission_inactive'],
  ['will be covered later', 142, 'enrollment_pending'],
  ['was covered', 154, 'enrollment_ended'],
])('somebody who %s', async (_, userId, problem) => {
  expect(await ask(userId)).toEqual({ problem, until: null, isUsedUp: false })
})

// The allowance returns on the anniversary itself: 2024-06-16 gives 2026-06-16, still ahead, while
// 2024-06-15 gives today and no longer counts. Here `undefined` means free to order, and `null`
// means refused without a known date.
test.each([
  ['today', { careDate: '2026-06-15' }, '2028-06-15'],
  ['almost two years ago', { careDate: '2024-06-16' }, '2026-06-16'],
  ['two years ago', { careDate: '2024-06-15' }, undefined],
  [
    'with an earlier insurer, which only a refusal tells',
    { totalReimbursedByKivo: 0, publicStatus: 'no_kivo_refund_limit_reached' },
    null,
  ],
])('glasses bought %s', async (_, claim, until) => {
  const server = createServer()
  // This changes the claim inside the server's state, so it has to come before the question, and
  // the same server has to be asked.
  Object.assign(server.world.state(frClaims).all.find(({ id }) => id === HER_GLASSES) ?? {}, claim)
  expect(await ask(CAMILLE, server)).toEqual(
    until === undefined
      ? { problem: null, until: null, isUsedUp: false }
      : { problem: 'forfait_already_used', until, isUsedUp: true },
  )
})

test('glasses ordered here, before their claim has come', async () => {
  const server = createServer()
  server.world.state(frOpticians).ordered.set(8104, { wearer: 102, on: '2026-06-10' })
  expect(await ask(102, server)).toEqual({
    problem: 'forfait_already_used',
    until: '2028-06-10',
    isUsedUp: true,
  })
})
