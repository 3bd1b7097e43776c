import { act, waitFor } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useRequestOnce } from './useRequestOnce'

const server = withLocalServer()
const PATH = '/pec_requests/create_intercom_ticket'
const stay = { policyId: 401, establishment: 'Clinique du Parc', careType: 'surgery', careDate: '2031-05-04' }
const held = () => server.world.state(frMembers).byId(101)?.profile?.currentPolicy?.pecRequests ?? []

test('a stay whose answer is lost is asked for once, and two children’s stays are two', async () => {
  const ask = renderApiHook(server, useRequestOnce, { as: 101 }).result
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
