import { waitFor } from '@testing-library/react-native'
import { newPolicy, period } from '@local-server/fr/member'
import { frMembers } from '@local-server/fr/members'
import { day } from '@local-server/http'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useInsuredState } from './useInsuredState'

const server = withLocalServer()

test('while a partner’s cover runs out beside that of the own job, the policy that the server names decides', async () => {
  const { profile, states } = server.world.state(frMembers).byId(102)!
  const job = period(day(-5))
  const policy = newPolicy(490, server.world.state(frMembers).byId(170)!.employer!, job)
  Object.assign(states[0]!, period('2022-01-01', day(20)))
  states.push({
    ...job,
    id: 990,
    type: 'employee',
    policyId: policy.id,
    companyDisplayName: 'Studio Caravelle',
  })
  const { result } = renderApiHook(server, () => useInsuredState(102).data, { as: 102 })
  await waitFor(() => expect(result.current?.policyId).toBe(401))
  profile!.currentPolicy = policy
  const { result: later } = renderApiHook(server, () => useInsuredState(102).data, { as: 102 })
  await waitFor(() => expect(later.current?.policyId).toBe(490))
})
