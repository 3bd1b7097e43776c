import { waitFor } from '@testing-library/react-native'
import { newPolicy, period } from '@local-server/fr/member'
import { frMembers } from '@local-server/fr/members'
import { day } from '@local-server/http'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useOtherCovers } from '../../../policy/otherCovers'
import { useCareFacts } from './useCareFacts'

const server = withLocalServer()

test('an invoice isn’t judged by today’s cover while one under the former cover may still be claimed', async () => {
  const ask = async () => {
    const useFacts = () => ({ ...useCareFacts(), covers: useOtherCovers(undefined) })
    const { result } = renderApiHook(server, useFacts, { as: 140 })
    await waitFor(() => expect(result.current.guarantees && result.current.covers).toBeDefined())
    return result.current.coverage
  }
  expect(await ask()).toBeDefined()

  const { states } = server.world.state(frMembers).byId(140)!
  states.push({ ...states[0]!, ...period(day(-400), day(-30)), id: 999, policyId: 999 })
  expect(await ask()).toBeUndefined()
})

test('after a change of job, a bill of the time before can be sent for a child whom the new cover leaves out', async () => {
  const { byId, household } = server.world.state(frMembers)
  const camille = byId(101)!
  const family = household(camille)
  const before = camille.profile!.currentPolicy!
  const { states, formerPolicies } = camille
  formerPolicies.push({ ...before, ...period(before.startDate, day(-20)) })
  camille.profile!.currentPolicy = newPolicy(480, camille.employer!, period(day(-19)))
  states.unshift({ ...states[0]!, ...period(day(-19)), id: 791, policyId: 480 })
  Object.assign(states[1]!, period(before.startDate, day(-20)))

  const { result } = renderApiHook(server, useCareFacts, { as: 101 })
  await waitFor(() => expect(result.current.household).toHaveLength(family.length))
  expect(result.current.household[0]?.userId).toBe(101)
})
