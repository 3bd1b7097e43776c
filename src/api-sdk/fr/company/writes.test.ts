import { act } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { getAdminedCompanyCacheKey } from '../keys'
import { companySyncAction } from '../store/resources'
import { useCreateOrUpdateCompanyMutation } from './companies'
import { useCreateHealthDsnAcknowledgementMutation } from './dsnAcknowledgements'

const server = withLocalServer(({ api }) => {
  api.on(['POST', 'PATCH'], ['/companies', '/companies/8'], async (c) =>
    c.json({ id: 8, sent: await c.req.json() }),
  )
  api.post('/companies/8/dsn_acknowledgements/health/renewal', (c) => c.json({ has_unpaid_invoices: true }))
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

test('an acknowledgement shows at once in the cached company', async () => {
  const { result, sdk } = renderApiHook(server, () => useCreateHealthDsnAcknowledgementMutation(), {
    as: 101,
  })
  const key = getAdminedCompanyCacheKey(8)
  sdk.queryClient.setQueryData(key, { id: 8, currentContract: { id: 5 } })
  await act(() => result.current.mutateAsync({ companyId: 8, acknowledgementType: 'renewal' }))
  expect(sdk.queryClient.getQueryData(key)).toEqual({
    id: 8,
    currentContract: { id: 5, hasUnpaidInvoices: true },
  })
})
