import { act } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { companySyncAction } from '../store/resources'
import { useCreateOrUpdateCompanyMutation } from './companies'

const server = withLocalServer(({ api }) => {
  api.on(['POST', 'PATCH'], ['/companies', '/companies/8'], async (c) =>
    c.json({ id: 8, sent: await c.req.json() }),
  )
})

test.each([
  [undefined, 'POST /companies'],
  [8, 'PATCH /companies/8'],
])('saving the company %s sends %s without the id, and feeds the store', async (id, request) => {
  const { result, sdk } = renderApiHook(server, () => useCreateOrUpdateCompanyMutation(), { as: 101 })
  await act(async () => expect(await result.current.mutateAsync({ id, displayName: 'Lumen' })).toBe(8))
  expect(server.requests).toEqual([request])
  expect(sdk.dispatch).toHaveBeenCalledWith(companySyncAction({ id: 8, sent: { display_name: 'Lumen' } }))
})
