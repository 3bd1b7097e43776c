import { act, waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { EncryptionProvider, useEncryptionKeys } from '@/encryption'
import { passwordHashes } from '@/encryption/passwordHashes'
import { useLogoutFunction } from './session'

const server = withLocalServer()
const hash = new Uint8Array(32).fill(5)

beforeEach(() => passwordHashes.saveCurrent(async () => ({ current: hash, legacy: hash })))

test('a doctor who signs out of a page leaves no keys to the next one, also when the server fails', async () => {
  const useClient = () => ({ logOut: useLogoutFunction(), ...useEncryptionKeys() })
  const { result } = renderApiHook(server, useClient, { as: 195, provider: EncryptionProvider })
  await waitFor(() => expect(result.current.hasKeys).toBe(true))

  server.fault({ path: '/logout', status: 503 })
  await act(() => expect(result.current.logOut()).rejects.toMatchObject({ status: 503 }))
  expect(result.current.hasKeys).toBe(false)
  expect(passwordHashes.get()).toEqual({})
})

test('a page that opens no keys leaves the app of the same browser its own', async () => {
  const { result } = renderApiHook(server, useLogoutFunction, { as: 101 })
  await act(() => result.current())
  expect(passwordHashes.get().current).toEqual(hash)
})
