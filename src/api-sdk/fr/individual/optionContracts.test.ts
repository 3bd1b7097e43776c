import { act } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { frAskedOptions } from '@local-server/fr/options'
import { dayOfMonth } from '@local-server/http'
import { renderApiHook } from '@test/api'
import { changeJob } from '@test/changeJob'
import { withLocalServer } from '@test/server'
import { useCreatePolicyOptionContractMutation } from './optionContracts'

const server = withLocalServer()

test('an option that was begun under the former job’s cover isn’t signed for in place of the new one', async () => {
  const option = { optionNumber: 1, startDate: dayOfMonth(1) }
  server.world.state(frAskedOptions).all.push({ id: 4499, policyId: 441, isSigned: false, ...option })
  changeJob(server.world.state(frMembers).byId(140)!)
  const { result } = renderApiHook(server, useCreatePolicyOptionContractMutation, { as: 140 })
  const ask = () => act(() => result.current.mutateAsync({ policyId: 480, ...option }))
  const id = await ask()
  expect(id).not.toBe(4499)
  expect(await ask()).toBe(id)
})
