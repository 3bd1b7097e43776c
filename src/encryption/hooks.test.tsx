import { QueryClient } from '@tanstack/react-query'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { use, type ReactNode } from 'react'
import { memberKeys } from '@local-server/common/encryption'
import { createTestApi, renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { authHelpers, CommonApiSdkProvider, createAuthHelper, createCamelCaseApi } from '@/api-sdk/core'
import { forgetMember } from '@/foundation/signOut'
import {
  EncryptionContext,
  EncryptionProvider,
  useEncryptionDoctorGroupPublicKey,
  useEncryptionKeyByAppIdsQuery,
  useEncryptionKeys,
  useEncryptionPasswordHash,
} from '.'
import { MEMBER_RECOVERY_KEYS_INTERVAL } from './constants'
import { passwordHashes } from './passwordHashes'

const local = withLocalServer()
const keychain = jest.requireMock<{ kept: Map<string, string> }>('expo-secure-store').kept
const updates = () => local.requests.filter((request) => request.startsWith('PATCH')).length
const hashOf = (byte: number) => async () => ({
  current: new Uint8Array(32).fill(byte),
  legacy: new Uint8Array(32).fill(9),
})

beforeEach(() => passwordHashes.clear())
afterEach(() => jest.useRealTimers())

function renderEncrypted<Result>(useHook: () => Result, helpers = authHelpers) {
  const rawApi = createTestApi(helpers)
  const sdk = {
    rawApi,
    camelCaseApi: createCamelCaseApi(rawApi),
    queryClient: new QueryClient(),
    currentUserIdGetter: () => helpers.currentUserID(),
    dispatch: jest.fn(),
  }
  const wrapper = ({ children }: { children: ReactNode }) => (
    <CommonApiSdkProvider {...sdk}>
      <EncryptionProvider>{children}</EncryptionProvider>
    </CommonApiSdkProvider>
  )
  return renderHook(useHook, { wrapper })
}

test('two screens share one set of keys, and the next member inherits nothing', async () => {
  local.signIn(601)
  const { result } = renderEncrypted(() => ({
    hash: useEncryptionPasswordHash(),
    tab: useEncryptionKeys(),
    chat: useEncryptionKeys(),
    group: useEncryptionDoctorGroupPublicKey(),
    cache: use(EncryptionContext),
  }))
  await act(() => result.current.hash.computeAndSavePasswordHash('first', 'phrase'))
  await waitFor(() => expect(result.current.chat.hasKeys).toBe(true))
  const first = result.current
  expect(await first.tab.getEncryptionKeys()).toBe(await first.chat.getEncryptionKeys())
  expect(await first.group.getPublicKey()).toBeDefined()
  expect(updates()).toBe(1)
  first.cache.setInCache('early', 'fever')

  await act(async () => {
    authHelpers.logout()
    forgetMember()
  })
  first.cache.setInCache('late', 'fever')
  await waitFor(() => expect([...keychain.keys()].join()).not.toContain('encryption'))
  expect(result.current.hash.getPasswordHash()).toBeUndefined()
  expect(result.current.chat.hasKeys).toBe(false)
  for (const { cache } of [first, result.current]) {
    expect(cache.getFromCache('early') ?? cache.getFromCache('late')).toBeUndefined()
  }

  act(() => local.signIn(603))
  await act(() => result.current.hash.computeAndSavePasswordHash('second', 'phrase'))
  await waitFor(() => expect(result.current.chat.hasKeys).toBe(true))
  expect(local.world.state(memberKeys).size).toBe(2)
  expect(await first.chat.getEncryptionKeys()).toBeUndefined()
})

test('a member who waits for a doctor gets the keys at the next look, without a restart', async () => {
  local.signIn(601)
  await passwordHashes.saveCurrent(hashOf(1))
  const before = renderEncrypted(useEncryptionKeys)
  await waitFor(() => expect(before.result.current.hasKeys).toBe(true))
  before.unmount()
  await passwordHashes.clear()
  const signIn = renderEncrypted(useEncryptionPasswordHash)
  await act(() => signIn.result.current.computeAndSavePasswordHash('reset', 'phrase'))

  jest.useFakeTimers({ advanceTimers: true })
  const { result } = renderEncrypted(useEncryptionKeys)
  expect(await act(result.current.getEncryptionKeys)).toBeUndefined()
  await local.control('/recover-keys')
  act(() => jest.advanceTimersByTime(MEMBER_RECOVERY_KEYS_INTERVAL))
  jest.useRealTimers()
  await waitFor(() => expect(result.current.hasKeys).toBe(true))
})

test.each([
  ['a session that has ended by itself, a new password still opens the messages', true],
  ['a sign-out, a new password takes a doctor', false],
])('after %s', async (_, keepsUnsent) => {
  local.signIn(601)
  await passwordHashes.saveCurrent(hashOf(1))
  const before = renderEncrypted(useEncryptionKeys)
  await waitFor(() => expect(before.result.current.hasKeys).toBe(true))
  before.unmount()
  await forgetMember({ keepsUnsent })
  expect(passwordHashes.get()).toEqual({})

  const signIn = renderEncrypted(useEncryptionPasswordHash)
  await act(() => signIn.result.current.computeAndSavePasswordHash('reset', 'phrase'))
  const { result } = renderEncrypted(useEncryptionKeys)
  expect(Boolean(await act(result.current.getEncryptionKeys))).toBe(keepsUnsent)
})

test('staff in superview never touch the keys', async () => {
  authHelpers.set('adminToken', 'staff')
  await passwordHashes.saveCurrent(hashOf(1))
  const { result } = renderEncrypted(useEncryptionKeys, createAuthHelper(true, 601))
  expect(await act(result.current.getEncryptionKeys)).toBeUndefined()
  expect(local.requests).toEqual([])
})

test('signed out and without a provider, the hash gets ready once the server answers', async () => {
  local.fault({ path: '/encryption/key/algorithm', status: 500, times: 3 })
  const { result } = renderApiHook(local, useEncryptionPasswordHash)
  await waitFor(() => expect(local.requests).toHaveLength(3))
  expect(result.current.isReady).toBe(false)
  await waitFor(() => expect(result.current.isReady).toBe(true))
})

test.each([
  { algorithm: 'argon2id', iterations: 3 },
  { algorithm: 'pbkdf2-sha256', iterations: null },
  'pbkdf2',
])('a sign-in goes on without a hash when the server asks for one by %j', async (body) => {
  local.fault({ path: '/encryption/key/algorithm', body })
  const { result } = renderApiHook(local, useEncryptionPasswordHash, { as: 601 })
  await waitFor(() => expect(result.current.isReady).toBe(true))
  await act(() => result.current.computeAndSavePasswordHash('first', 'phrase'))
  expect(result.current.getPasswordHash()).toBeUndefined()
})

test('the same user id in two apps is asked for twice, and a missing one not at all', async () => {
  const { result } = renderApiHook(
    local,
    () => [
      useEncryptionKeyByAppIdsQuery({ appId: 'ca_mobile', appUserId: 601 }).data,
      useEncryptionKeyByAppIdsQuery({ appId: 'be_mobile', appUserId: 601 }).data,
      useEncryptionKeyByAppIdsQuery({ appId: '', appUserId: 601 }).data,
    ],
    { as: 601 },
  )
  await waitFor(() =>
    expect(result.current).toEqual(['encryption-user-601', 'encryption-user-601', undefined]),
  )
  expect(local.requests).toHaveLength(2)
})
