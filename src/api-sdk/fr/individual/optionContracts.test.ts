import { act } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { frAskedOptions } from '@local-server/fr/options'
import { dayOfMonth } from '@local-server/http'
import { renderApiHook } from '@test/api'
import { changeJob } from '@test/changeJob'
import { withLocalServer } from '@test/server'
import { useCreatePolicyOptionContractMutation } from './optionContracts'

const server = withLocalServer()

test.each([false, true])(
  'a second try finds its own option, not that of the former job (texts: %s)',
  async (texts) => {
    await server.control('/habits', { texts })
    const option = { optionNumber: 1, startDate: dayOfMonth(1) }
    server.world.state(frAskedOptions).all.push({ id: 4499, policyId: 441, isSigned: false, ...option })
    changeJob(server.world.state(frMembers).byId(140)!)
    const { result } = renderApiHook(server, useCreatePolicyOptionContractMutation, { as: 140 })
    const ask = () => act(() => result.current.mutateAsync({ policyId: 480, ...option }))
    const id = await ask()
    expect(Number(id)).not.toBe(4499)
    expect(await ask()).toBe(id)
  },
)

test.each([
  ['may not be read', { status: 403 }],
  ['has an entry without its first day', { body: [{ id: 4499, option_number: 1, start_date: null }] }],
])('an option can be taken although the list of earlier ones %s', async (_, answer) => {
  server.fault({ path: '/users/*/option_contracts', ...answer })
  const { result } = renderApiHook(server, useCreatePolicyOptionContractMutation, { as: 140 })
  const option = { policyId: 441, optionNumber: 1, startDate: dayOfMonth(1) }
  expect(await act(() => result.current.mutateAsync(option))).toEqual(expect.any(Number))
})

test('no second contract is made while a busy server doesn’t list the earlier ones', async () => {
  server.fault({ path: '/users/*/option_contracts', status: 429 })
  const { result } = renderApiHook(server, useCreatePolicyOptionContractMutation, { as: 140 })
  const option = { policyId: 441, optionNumber: 1, startDate: dayOfMonth(1) }
  await act(() => expect(result.current.mutateAsync(option)).rejects.toMatchObject({ status: 429 }))
  expect(server.requests).not.toContain('POST /policy_option_contracts')
})

test('an option that was begun is found, whatever its record says of an upgrade', async () => {
  const begun = { option_number: 1, start_date: dayOfMonth(1), end_date: null }
  const body = [
    { ...begun, id: 4499, upgrade: false },
    { ...begun, id: 4498, option_number: 2 },
  ]
  server.fault({ path: '/users/*/option_contracts', body })
  const { result } = renderApiHook(server, useCreatePolicyOptionContractMutation, { as: 140 })
  const option = { policyId: 441, optionNumber: 1, startDate: dayOfMonth(1) }
  expect(await act(() => result.current.mutateAsync(option))).toBe(4499)
})
