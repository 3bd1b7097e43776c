import { FlattenedEncrypt } from 'jose'
import { doctorGroup, memberKeys } from '@local-server/common/encryption'
import { createTestApi } from '@test/api'
import { withLocalServer } from '@test/server'
import { createCamelCaseApi, queryClient } from '@/api-sdk/core'
import type { SecureStorage } from '@/platform/secureStorage'
import { addLogSink } from '@/foundation/logger'
import { decodeText } from '../bytes'
import { NULL_PASSWORD_HASH } from '../constants'
import { derivePasswordHashes } from '../derivePasswordHashes'
import { createKeyServer } from '../endpoints'
import { decryptData, encryptForMultipleRecipients, flattenedDecrypt, flattenedEncrypt } from '../jwe'
import { createKeyring } from '../keyring'
import { createPasswordHashStore } from '../passwordHashes'
import { fingerprintOf } from './keysRecord'
import type { KeyServer } from './keyWork'
import { loadMemberKeys } from './loadMemberKeys'

// Making RSA keys is slow: a few real pairs go round.
jest.mock('../keyPairs', () => {
  const real = jest.requireActual('../keyPairs')
  const pairs: unknown[] = []
  let count = 0
  return { ...real, generateKeysAsPKCS8PEM: () => (pairs[count++ % 5] ??= real.generateKeysAsPKCS8PEM()) }
})

const local = withLocalServer()
beforeEach(() => local.signIn(601))

const stored = (id = 601) => local.world.state(memberKeys).get(id) ?? {}
const updates = () => local.requests.filter((request) => request.startsWith('PATCH')).length
const derive = (password: string) =>
  derivePasswordHashes(password, 'phrase', { algorithm: 'pbkdf2-sha256', iterations: 1 })

type Step = <Result>(call: () => Promise<Result>) => Promise<Result>

/** One run of the app on the device whose keychain is `disk`. Each request and storage call goes through `step`. */
function start(disk = new Map<string, string>(), step: Step = (call) => call()) {
  const real = createKeyServer({ api: createCamelCaseApi(createTestApi()), cache: queryClient })
  const server: KeyServer = {
    getKeys: () => step(real.getKeys),
    getDoctorGroup: () => step(real.getDoctorGroup),
    updateKeys: (update) => step(() => real.updateKeys(update)),
  }
  const storage: SecureStorage = {
    get: (name) => step(async () => disk.get(name) ?? null),
    set: (name, value) => step(async () => void disk.set(name, value)),
    remove: (name) => step(async () => void disk.delete(name)),
  }
  const work = { server, keyring: createKeyring(), hashes: createPasswordHashStore(storage) }
  const load = () => loadMemberKeys(work)
  const typePassword = (password: string) =>
    work.hashes.saveCurrent(async () => ({
      ...(await derive(password)),
      seen: fingerprintOf({ id: '', deviceSecretKeyAsJwe: stored().device_secret_key_as_jwe }),
    }))
  const signIn = (password: string) => typePassword(password).then(load)
  return { ...work, disk, load, typePassword, signIn }
}

/** A member with keys under the password "old", and a message that only those keys open. */
async function settledMember() {
  const app = start()
  const { publicKey } = (await app.signIn('old'))!
  const message = await encryptForMultipleRecipients('hello', [{ principalType: 'user', publicKey }])
  local.requests = []
  const read = async (keys?: CryptoKeyPair) => keys && decodeText(await decryptData(message, keys.privateKey))
  return { disk: app.disk, read }
}

test('keys are made once when two ask at once, and the doctors can open the user key', async () => {
  const app = start()
  const [first, second] = await Promise.all([app.signIn('old'), app.load()])
  expect(first).toBeDefined()
  expect(second).toBe(first)
  expect(updates()).toBe(1)
  const pem = await decryptData(stored().user_secret_key_as_jwe!, (await doctorGroup()).privateKey)
  expect(decodeText(pem)).toContain('BEGIN PRIVATE KEY')
})

test('a device that is overtaken while it makes keys takes those of the quicker one', async () => {
  const slow = start()
  const { getDoctorGroup } = slow.server
  let read: Awaited<ReturnType<typeof settledMember>>['read'] | undefined
  slow.server.getDoctorGroup = async () => {
    read = (await settledMember()).read
    return getDoctorGroup()
  }
  const keys = await slow.signIn('old')
  expect(await read?.(keys)).toBe('hello')
  expect(updates()).toBe(0)
})

test('while the server can’t be reached, one retry waits, however often the keys are asked for', async () => {
  jest.useFakeTimers()
  const getKeys = jest.fn(() => Promise.reject(new Error('offline')))
  const storage = { get: async () => null, set: async () => {}, remove: async () => {} }
  const server = { getKeys, getDoctorGroup: jest.fn(), updateKeys: jest.fn() }
  const work = { keyring: createKeyring(), hashes: createPasswordHashStore(storage), server }
  for (let asks = 0; asks < 5; asks++) await loadMemberKeys(work)
  getKeys.mockClear()
  await jest.advanceTimersByTimeAsync(60_000)
  work.keyring.clear()
  jest.useRealTimers()
  // After 3, 9, 21 and 45 seconds.
  expect(getKeys).toHaveBeenCalledTimes(4)
})

test('a restart and a second device open the keys and send nothing', async () => {
  const { disk, read } = await settledMember()
  expect(await read(await start(disk).load())).toBe('hello')
  expect(await read(await start().signIn('old'))).toBe('hello')
  expect(updates()).toBe(0)
})

test('a changed password re-wraps the keys once, and a device left with the old one replaces nothing', async () => {
  const { disk, read } = await settledMember()
  const leftBehind = start(new Map(disk))
  expect(await read(await start(disk).signIn('new'))).toBe('hello')
  expect(await read(await start().signIn('new'))).toBe('hello')

  expect(await leftBehind.load()).toBeUndefined()
  expect(leftBehind.disk.size).toBe(0)
  expect(await read(await leftBehind.signIn('new'))).toBe('hello')
  expect(updates()).toBe(1)
})

test('a password that is changed while the keys are open re-wraps them at once, for the next phone', async () => {
  const { disk, read } = await settledMember()
  const app = start(disk)
  await app.load()
  await app.signIn('new')
  await app.keyring.get().lock
  await app.load()
  expect(await read(await start().signIn('new'))).toBe('hello')
  expect(updates()).toBe(1)
})

test.each(['in the same run', 'after a restart'])(
  'a device that holds the old password and has never opened the keys replaces nothing %s',
  async (when) => {
    const { disk, read } = await settledMember()
    const idle = start()
    await idle.typePassword('old')
    await start(disk).signIn('new')
    const good = { ...stored() }

    expect(await (when === 'in the same run' ? idle : start(idle.disk)).load()).toBeUndefined()
    expect([stored(), idle.disk.size]).toEqual([good, 0])
    expect(await read(await start(disk).load())).toBe('hello')
    expect(await read(await start(idle.disk).signIn('new'))).toBe('hello')
  },
)

test('a password changed before the keys were first opened on this device loses nothing', async () => {
  const { read } = await settledMember()
  const app = start()
  await app.hashes.load()
  await app.hashes.saveCurrent(() => derive('old'))
  expect(await read(await app.signIn('new'))).toBe('hello')
})

test.each(['legacy', 'null'])('a device key under the %s hash moves to the current one', async (kind) => {
  const { read } = await settledMember()
  const { current, legacy } = await derive('old')
  const pem = await flattenedDecrypt(stored().device_secret_key_as_jwe!, current)
  const envelope = await flattenedEncrypt(pem, kind === 'legacy' ? legacy : NULL_PASSWORD_HASH)
  stored().device_secret_key_as_jwe = JSON.stringify(envelope)
  stored().is_device_secret_encrypted = kind === 'legacy'

  expect(await read(await start().signIn('old'))).toBe('hello')
  expect(updates()).toBe(1)
  expect(await flattenedDecrypt(stored().device_secret_key_as_jwe!, current)).toEqual(pem)
})

test.each([
  { alg: 'A256GCMKW', enc: 'A256GCM' },
  { alg: 'A256KW', enc: 'A256CBC-HS512' },
])('a device key that another client has wrapped with $alg and $enc is never replaced', async (header) => {
  await settledMember()
  const { current } = await derive('old')
  const pem = await flattenedDecrypt(stored().device_secret_key_as_jwe!, current)
  const envelope = await new FlattenedEncrypt(pem).setProtectedHeader(header).encrypt(current)
  stored().device_secret_key_as_jwe = JSON.stringify(envelope)
  const app = start()
  expect(await app.signIn('old')).toBeUndefined()
  expect(await start(app.disk).load()).toBeUndefined()
  expect(updates()).toBe(0)
})

test.each([
  ['{"ciphertext":"cut o', true],
  ['a.b.c.d.e', false],
  ['{"ciphertext":"a","header":{}}', false],
])('whether a device key that reads %s is damaged, and a doctor has to help: %s', async (text, isDamaged) => {
  await settledMember()
  stored().device_secret_key_as_jwe = text
  expect(await start().signIn('old')).toBeUndefined()
  expect([updates(), stored().user_secret_recovery_requested]).toEqual([Number(isDamaged), isDamaged])
})

test('after a forgotten password a doctor brings the messages back; the log holds no envelope', async () => {
  const { read } = await settledMember()
  const log: unknown[] = []
  const stopLogging = addLogSink((...line) => log.push(line))
  const app = start()
  expect(await app.signIn('reset')).toBeUndefined()
  expect(await start(app.disk).load()).toBeUndefined()
  stopLogging()
  expect(stored().user_secret_recovery_requested).toBe(true)
  expect(JSON.stringify(log)).not.toMatch(/ciphertext|PRIVATE KEY/)

  await local.control('/recover-keys')
  expect(await read(await start(app.disk).load())).toBe('hello')
  expect(updates()).toBe(1)
})

test('nothing is sent without a password hash, or on an answer that is no keys record', async () => {
  const app = start()
  expect(await app.load()).toBeUndefined()
  local.fault({ path: '/encryption/keys', body: {}, times: 2 })
  expect(await app.signIn('old')).toBeUndefined()
  expect(await app.load()).toBeUndefined()
  expect(updates()).toBe(0)
  expect(await app.load()).toBeDefined()
})

describe.each([
  { story: 'a new member', isNew: true, sameDevice: false, password: 'old' },
  { story: 'a second device', isNew: false, sameDevice: false, password: 'old' },
  { story: 'a changed password', isNew: false, sameDevice: true, password: 'new' },
])('at every step of $story', ({ isNew, sameDevice, password }) => {
  /** Plays the story once for each of its steps, each time from the same beginning. */
  async function atEveryStep(play: (n: number, disk: Map<string, string>) => Promise<boolean>) {
    const disk = isNew ? undefined : (await settledMember()).disk
    const before = { ...stored() }
    for (let n = 1, wasReached = true; wasReached; n++) {
      local.signIn(601)
      local.world.state(memberKeys).set(601, { ...before })
      wasReached = await play(n, new Map(sameDevice ? disk : []))
    }
  }

  test.each(['one call fails', 'its answer is lost', 'all further calls fail'])(
    'good keys survive when %s',
    (how) =>
      atEveryStep(async (n, disk) => {
        let steps = 0
        const before = { ...stored() }
        const app = start(disk, async (call) => {
          const fails = how === 'all further calls fail' ? ++steps >= n : ++steps === n
          if (!fails) return call()
          if (how === 'its answer is lost') await call()
          throw new Error('failed')
        })
        // Whoever asks next, such as a second press on "Send", needs no restart.
        const held = (await app.signIn(password)) ?? (await app.load())
        expect(held ?? how === 'all further calls fail').toBeTruthy()
        const good = { ...(isNew ? stored() : before) }
        delete good.device_secret_key_as_jwe // it may be wrapped again

        // At worst the member has to type the password once more.
        const keys = (await start(disk).load()) ?? (await start(disk).signIn(password))
        expect(keys).toBeDefined()
        expect(stored()).toMatchObject(good)
        return steps >= n
      }),
  )

  test('a sign-out leaves nothing behind and nothing reaches the next member', () =>
    atEveryStep(async (n, disk) => {
      let steps = 0
      let cleared: Promise<void> | undefined
      const app = start(disk, async (call) => {
        const isNow = ++steps === n
        const result = await call()
        if (isNow) {
          app.keyring.clear()
          cleared = app.hashes.clear()
          local.signIn(603)
        }
        return result
      })
      const keys = await app.signIn(password)
      if (!cleared) return false
      await cleared
      expect([keys, app.keyring.get(), app.hashes.get(), disk.size, stored(603)]).toEqual([
        undefined,
        { isCleared: true },
        {},
        0,
        {},
      ])
      return true
    }))
})
