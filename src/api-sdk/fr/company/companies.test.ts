/*
 * Runs the company mutation without an id and with id 801, and checks the request, the id it
 * resolves to and the action that reaches the store.
 */
import { act } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { companySyncAction } from '../store/resources'
import { useCreateOrUpdateCompanyMutation } from './companies'

const server = withLocalServer()

// The PATCH row expects a name that the call never sends, so the store has to be fed from the
// server's answer.
test.each([
  [undefined, 890, 'POST /companies', {}],
  [801, 801, 'PATCH /companies/801', { name: 'Atelier Lumen' }],
])('saving the company %s gives %s, and feeds the store', async (id, savedId, request, kept) => {
  const { result, sdk } = renderApiHook(server, useCreateOrUpdateCompanyMutation, { as: 134 })
  await act(async () => expect(await result.current.mutateAsync({ id, displayName: 'Lumen' })).toBe(savedId))
  expect(server.requests).toEqual([request])
  expect(sdk.dispatch).toHaveBeenCalledWith(
    companySyncAction({ id: savedId, ...kept, display_name: 'Lumen' }),
  )
})
