import { waitFor } from '@testing-library/react-native'
import { period } from '@local-server/fr/member'
import { frMembers } from '@local-server/fr/members'
import { day } from '@local-server/http'
import { renderApiHook } from '@test/api'
import { changeJob } from '@test/changeJob'
import { withLocalServer } from '@test/server'
import { useOtherCovers } from '../../../policy/otherCovers'
import { useFormerFamilies } from '../../../policy/useFormerFamilies'
import { useLeftBehind } from '../../profile/useLeftBehind'
import { useCareFacts } from './useCareFacts'

const server = withLocalServer()

test('an invoice isn’t judged by today’s cover while one under the former cover may still be claimed', async () => {
  const ask = async () => {
    const useFacts = () => ({ ...useCareFacts(), covers: useOtherCovers() })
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
  changeJob(camille)

  const { result } = renderApiHook(server, useCareFacts, { as: 101 })
  await waitFor(() => expect(result.current.household).toHaveLength(family.length))
  expect(result.current.household[0]?.userId).toBe(101)
})

test('a partner who has a cover of their own since can still send a bill for the child, and reads who is left out', async () => {
  const { byId } = server.world.state(frMembers)
  const julien = byId(102)!
  julien.employer ??= byId(101)!.employer
  changeJob(julien)
  Object.assign(julien.states[0]!, { type: 'employee' })
  julien.profile!.lastEnrollmentType = 'primary'

  const useFacts = () => ({ ...useCareFacts(), leftBehind: useLeftBehind() })
  const { result } = renderApiHook(server, useFacts, { as: 102 })
  await waitFor(() => expect(result.current.household.map(({ userId }) => userId)).toEqual([102, 103]))
  expect(result.current.leftBehind.map(({ person }) => person.userId)).toEqual([103])
})

test('whoever is also on their partner’s cover still reads whom their own next one leaves out', async () => {
  const { byId } = server.world.state(frMembers)
  const [camille, margaux] = [byId(101)!, byId(143)!]
  changeJob(camille)
  // Margaux’s cover insures the partner, and Julien instead of his daughter.
  const { id: policyId } = margaux.profile!.currentPolicy!
  for (const one of [camille, byId(102)!]) one.formerPolicies.push(margaux.profile!.currentPolicy!)
  camille.states.push({ ...byId(144)!.states[0]!, id: 792, policyId })

  const { result } = renderApiHook(server, useLeftBehind, { as: 101 })
  await waitFor(() => expect(result.current.map(({ person }) => person.userId)).toEqual([103]))
})

test('the family of an earlier cover doesn’t stand for one that couldn’t be loaded', async () => {
  changeJob(server.world.state(frMembers).byId(101)!)
  server.fault({ path: '/users/101/beneficiaries', status: 503 })
  const useFacts = () => ({ ...useCareFacts(), former: useFormerFamilies() })
  const { result } = renderApiHook(server, useFacts, { as: 101 })
  await waitFor(() => expect(result.current.former[0]?.people.length).toBeGreaterThan(0))
  await waitFor(() => expect(result.current.isLoading).toBe(false))
  expect(result.current.household).toEqual([])
})
