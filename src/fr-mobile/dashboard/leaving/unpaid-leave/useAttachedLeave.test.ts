import { act } from '@testing-library/react-native'
import type { Fault } from '@local-server/faults'
import { frUnpaidLeaves } from '@local-server/fr/leaving/unpaidLeaves'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useAttachedLeave } from './useAttachedLeave'

const server = withLocalServer()
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const AFFILIATION = '/unpaid_leaves/962/affiliate_to_health_coverage'
const [ATTACHED, GIVEN_UP, REFUSED] = [
  { isAttached: true, isRefused: false, hasGivenUp: false },
  { isAttached: false, isRefused: false, hasGivenUp: true },
  { isAttached: false, isRefused: true, hasGivenUp: true },
]

test.each<[string, boolean, Omit<Fault, 'path'>, number, object]>([
  ['a signed leave is attached once', true, { times: 1 }, 1, ATTACHED],
  ['a failure is followed by another try', true, { status: 500, times: 1 }, 2, ATTACHED],
  ['a lost answer is not', true, { cut: 'after', times: 1 }, 1, ATTACHED],
  ['it gives up after five more tries', true, { status: 500 }, 6, GIVEN_UP],
  ['a refusal is final', true, { status: 400 }, 1, REFUSED],
  ['without a signature nothing is attached', false, {}, 0, GIVEN_UP],
])('%s', async (_, isSigned, fault, tries, outcome) => {
  const leave = server.world.state(frUnpaidLeaves).all.find(({ id }) => id === 962)
  Object.assign(leave!, { contract: { id: 1901, isSigned, policyId: null } })
  server.fault({ path: AFFILIATION, ...fault })

  const { result } = renderApiHook(server, () => useAttachedLeave(957), { as: 157 })
  for (let pause = 0; pause < 40; pause++) await act(() => jest.advanceTimersByTimeAsync(5000))
  expect(result.current).toMatchObject(outcome)
  expect(server.requests.filter((line) => line === `POST ${AFFILIATION}`)).toHaveLength(tries)
  expect(server.requests.length).toBeLessThanOrEqual(37)
})
