import { act, waitFor } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useCreatePecRequestIntercomTicketMutation } from './pecRequests'

const server = withLocalServer()
const useRequest = () => useCreatePecRequestIntercomTicketMutation().mutateAsync
const PATH = '/pec_requests/create_intercom_ticket'
const stay = { policyId: 401, establishment: 'Clinique du Parc', careType: 'surgery', careDate: '2031-05-04' }
const held = () => server.world.state(frMembers).byId(101)?.profile?.currentPolicy?.pecRequests ?? []

test('a stay whose answer is lost is asked for once, and two children’s stays are two', async () => {
  const ask = renderApiHook(server, useRequest, { as: 101 }).result
  server.fault({ path: PATH, cut: 'after', hold: 'answer', times: 1 })
  const first = act(() => expect(ask.current({ ...stay, userId: 103 })).rejects.toBeDefined())
  await waitFor(() => expect(held()).toHaveLength(1))
  server.offline = true
  await server.control('/release/answer')
  await first

  server.offline = false
  await act(() => ask.current({ ...stay, userId: 103 }))
  expect(held()).toHaveLength(1)

  server.fault({ path: PATH, cut: 'after', times: 1 })
  await act(() => ask.current({ ...stay, userId: 101 }))
  expect(held()).toHaveLength(2)
  expect(server.requests.filter((line) => line === `POST ${PATH}`)).toHaveLength(2)
})

test.each([
  ['that arrives after the app has looked for it isn’t sent again', { cut: 'before' }, 1],
  ['that was refused never counts as sent, whatever another phone has asked for', { status: 400 }, 2],
] as const)('a stay %s', async (_, fault, sent) => {
  const ask = renderApiHook(server, useRequest, { as: 101 }).result
  server.fault({ path: PATH, ...fault, times: 1 })
  await act(() => expect(ask.current({ ...stay, userId: 103 })).rejects.toBeDefined())
  const policy = server.world.state(frMembers).byId(101)!.profile!.currentPolicy!
  policy.pecRequests = [{ id: 1799, careDate: stay.careDate, careEndDate: null }]
  await act(() => ask.current({ ...stay, userId: 103 }))
  expect(server.requests.filter((line) => line === `POST ${PATH}`)).toHaveLength(sent)
})

test('a stay never leaves in the name of the next member', async () => {
  const ask = renderApiHook(server, useRequest, { as: 101 }).result
  server.fault({ path: '/users/101', hold: 'list', times: 1 })
  await act(async () => {
    const asked = ask.current({ ...stay, userId: 103 }).catch(() => 'given up')
    await waitFor(() => expect(server.requests).toHaveLength(1))
    server.signIn(151)
    await server.control('/release/list')
    expect(await asked).toBe('given up')
  })
  expect(server.requests).toHaveLength(1)
})
