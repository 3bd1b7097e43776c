import { act, waitFor } from '@testing-library/react-native'
import { clinicConversations } from '@local-server/common/clinic/conversations'
import { doctorGroup, encryptionUserId, memberKeys } from '@local-server/common/encryption'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { authHelpers } from '@/api-sdk/core'
import { addLogSink } from '@/foundation/logger'
import { forgetMember } from '@/foundation/signOut'
import { decodeText } from '../bytes'
import { EncryptionProvider } from '../EncryptionProvider'
import { DOCTOR_GROUP } from '../endpoints'
import { decryptData, encryptForMultipleRecipients } from '../jwe'
import { importPublicKey } from '../keyPairs'
import { fingerprintOf } from '../memberKeys/keysRecord'
import { useEncryptionKeys } from '../memberKeys/useEncryptionKeys'
import { passwordHashes } from '../passwordHashes'
import { openGroupKeys } from './envelopes'
import { useEncryptionDoctorGroupKeys } from './groupKeys'
import { useEncryptionDoctorGroupAddMutation, useEncryptionDoctorGroupDelMutation } from './groupMembers'
import { useEncryptionAutomatedRecovery, useEncryptionKeysToRecoverQuery } from './recovery'

const server = withLocalServer()
const errors: string[] = []
addLogSink((level, message, context) => {
  if (level === 'error') errors.push(JSON.stringify([message, context]))
})

const stored = (id: number) => server.world.state(memberKeys).get(id) ?? {}
const count = (request: string) => server.requests.filter((sent) => sent === request).length
const asUser = (id: number) => ({
  appId: 'kivo_insurance',
  appUserId: id,
  encryptionUserId: encryptionUserId({ id }),
  userPublicKey: stored(id).user_public_key!,
})
const noe = { appId: 'kivo_insurance', appUserId: 196, fullName: 'Noé Garnier' }

/** On a new device, with a password that hashes to that byte. */
async function signIn(id: number, byte = id) {
  const seen = fingerprintOf({ id: '', deviceSecretKeyAsJwe: stored(id).device_secret_key_as_jwe })
  const [current, legacy] = [byte, 0].map((value) => new Uint8Array(32).fill(value)) as [
    Uint8Array,
    Uint8Array,
  ]
  await act(async () => {
    await passwordHashes.clear()
    await passwordHashes.saveCurrent(async () => ({ current, legacy, seen }))
    server.signIn(id)
  })
}

async function open<Result>(id: number, useHook: () => Result, byte?: number) {
  await signIn(id, byte)
  return renderApiHook(server, useHook, { provider: EncryptionProvider })
}

async function openKeys(id: number, byte?: number) {
  const { result, unmount } = await open(id, useEncryptionKeys, byte)
  const keys = await act(result.current.getEncryptionKeys)
  unmount()
  return keys
}

const useGroup = () => ({
  ...useEncryptionDoctorGroupKeys(),
  add: useEncryptionDoctorGroupAddMutation().mutateAsync,
  remove: useEncryptionDoctorGroupDelMutation().mutateAsync,
})

beforeEach(() => void (errors.length = 0))

test('a member who has reset her password reads her messages again, thanks to a doctor who was taken in', async () => {
  await openKeys(101)
  await server.control('/clinic/conversations/mc-1/answer', { text: 'Du repos.' })
  const message = server.world.state(clinicConversations).byId('mc-1').parts.at(-1)!.internalEncryptedBody!
  expect(await openKeys(101, 1)).toBeUndefined()

  await openKeys(196)
  await openKeys(195)
  const agnes = await open(195, useGroup)
  // The second change starts from the first, whose keys aren't open yet.
  await act(() =>
    agnes.result.current.remove({ encryptionGroup: { users: [asUser(195)] }, removeUsers: new Set() }),
  )
  await act(() => agnes.result.current.add(noe))
  agnes.unmount()

  const recovering = await open(196, useEncryptionAutomatedRecovery)
  await waitFor(() => expect(stored(101).user_secret_recovery_requested).toBe(false))
  const former = await recovering.sdk.camelCaseApi.get(DOCTOR_GROUP)
  recovering.unmount()
  const { privateKey } = (await openKeys(101, 1))!
  expect(decodeText(await decryptData(message, privateKey))).toBe('Du repos.')

  const again = await open(195, useGroup)
  const encryptionGroup = { users: [asUser(195), asUser(196)] }
  await act(() =>
    again.result.current.remove({ encryptionGroup, removeUsers: new Set(['kivo_insurance-196']) }),
  )
  expect(await act(again.result.current.getEncryptionKeys)).toBeDefined()
  again.unmount()

  const { sdk } = await open(196, useEncryptionDoctorGroupKeys)
  await waitFor(() => expect(errors.at(-1)).toContain('has been added to the doctor group'))
  const { keyEncryptionKeyAsJwe } = former
  const present = await sdk.camelCaseApi.get(DOCTOR_GROUP)
  const noesKeys = (await openKeys(196))!
  expect(await openGroupKeys(former, noesKeys)).toBeDefined()
  await expect(openGroupKeys({ ...present, keyEncryptionKeyAsJwe }, noesKeys)).rejects.toThrow(/decrypt/)
})

test('a doctor without keys is not taken in, the last one stays, and a change that comes second is refused', async () => {
  await openKeys(195)
  const first = await open(195, useGroup)
  await act(() =>
    expect(first.result.current.add(noe)).rejects.toThrow('Missing public key for encryption user'),
  )
  const nobody = { encryptionGroup: { users: [] }, removeUsers: new Set<string>() }
  await act(() => expect(first.result.current.remove(nobody)).rejects.toThrow('every doctor'))
  expect(count('PATCH /encryption/doctors-group')).toBe(0)

  await act(first.result.current.getEncryptionKeys)
  const renewal = { encryptionGroup: { users: [asUser(195)] }, removeUsers: new Set<string>() }
  const second = await open(195, useGroup)
  await act(() => second.result.current.remove(renewal))
  await act(() => expect(first.result.current.remove(renewal)).rejects.toMatchObject({ status: 409 }))
  expect(await act(second.result.current.getEncryptionKeys)).toBeDefined()
})

/** These members have lost their device keys. The keys of one may be broken. */
async function awaitRecovery(ids: number[], broken?: number) {
  const publicKeyAsPEM = stored(195).user_public_key!
  const publicKey = await importPublicKey(publicKeyAsPEM)
  const readable = await encryptForMultipleRecipients('the key', [
    { principalType: 'device', publicKey },
    { principalType: 'group', publicKey: (await doctorGroup()).publicKey },
  ])
  for (const id of ids)
    server.world.state(memberKeys).set(id, {
      user_public_key: publicKeyAsPEM,
      device_public_key: `${publicKeyAsPEM}${'\n'.repeat(id % 10)}`,
      user_secret_key_as_jwe: id === broken ? '{}' : JSON.stringify(readable),
      user_secret_recovery_requested: true,
    })
}

test('broken keys of one member do not stop the next, and a lost answer is made up for', async () => {
  await openKeys(195)
  await awaitRecovery([101, 102, 140], 102)
  const waiting = () => [101, 102, 140].filter((id) => stored(id).user_secret_recovery_requested)

  server.fault({ path: '/encryption/recovered-keys', status: 503, times: 4 })
  const { sdk } = await open(195, useEncryptionAutomatedRecovery)
  const sent = () => sdk.queryClient.getMutationCache().getAll()
  await waitFor(() => expect(sent().map(({ state }) => state.status)).toEqual(['error', 'error']))
  expect(waiting()).toEqual([101, 102, 140])
  await act(() => sdk.queryClient.invalidateQueries({ queryKey: useEncryptionKeysToRecoverQuery.getKey() }))
  await waitFor(() => expect(waiting()).toEqual([102]))
  expect(errors).toEqual([expect.stringContaining('Failed to recover keys for user')])
})

test('a sign-out in between sends nothing, and leaves the work to the doctor who signs in next', async () => {
  await openKeys(195)
  await awaitRecovery([101])
  const { sdk } = await open(195, useEncryptionAutomatedRecovery)
  await new Promise<void>((resolve) => {
    const removeSink = addLogSink((_, message) => {
      if (!message.startsWith('Processing recovery')) return
      removeSink()
      const signOut = async () => {
        authHelpers.logout()
        sdk.queryClient.clear()
        await forgetMember()
      }
      void act(signOut).then(resolve)
    })
  })
  await act(async () => {})
  expect(count('POST /encryption/recovered-keys')).toBe(0)

  await signIn(195)
  await waitFor(() => expect(stored(101).user_secret_recovery_requested).toBe(false))
})
