import * as jose from 'jose'
import { pbkdf2Sync } from 'node:crypto'
import { decodeText, encodeText } from './bytes'
import { derivePasswordHashes } from './derivePasswordHashes'
import { decryptData, encryptForMultipleRecipients, flattenedDecrypt, flattenedEncrypt } from './jwe'
import { generateKeysAsPKCS8PEM, importKeyPair } from './keyPairs'
import { until } from './until'

const TEXT = 'Fièvre depuis hier 🤒'
const hash = new Uint8Array(32).fill(7)
let user: CryptoKeyPair
let group: CryptoKeyPair

beforeAll(async () => {
  const { publicKeyAsPEM, privateKeyAsPEM } = await generateKeysAsPKCS8PEM()
  user = await importKeyPair(publicKeyAsPEM, privateKeyAsPEM)
  group = await jose.generateKeyPair('RSA-OAEP-256')
})

const forBoth = (data: string | Uint8Array | Blob = TEXT) =>
  encryptForMultipleRecipients(data, [
    { principalType: 'user', publicKey: user.publicKey },
    { principalType: 'group', publicKey: group.publicKey },
  ])

function flip(field = '') {
  const bytes = jose.base64url.decode(field)
  return jose.base64url.encode(bytes.map((byte, index) => (index === 3 ? byte ^ 1 : byte)))
}

test('plain jose opens text, bytes and files for each recipient, with exactly the agreed headers', async () => {
  for (const data of [TEXT, encodeText(TEXT), new Blob([TEXT])]) {
    const envelope = await forBoth(data)
    for (const [type, keys] of Object.entries({ user, group })) {
      const opened = await jose.generalDecrypt(envelope, keys.privateKey)
      expect(decodeText(opened.plaintext)).toBe(TEXT)
      expect([opened.protectedHeader, opened.sharedUnprotectedHeader, opened.unprotectedHeader]).toEqual([
        { enc: 'A256GCM' },
        { alg: 'RSA-OAEP-256' },
        { kid: `${type}:${await jose.calculateJwkThumbprint(keys.publicKey)}` },
      ])
    }
  }
  const opened = await jose.flattenedDecrypt(await flattenedEncrypt(encodeText(TEXT), hash), hash)
  expect(opened.protectedHeader).toEqual({ alg: 'A256KW', enc: 'A256GCM' })
})

test('we open what plain jose made, whatever its key ids say', async () => {
  const envelope = await new jose.GeneralEncrypt(encodeText(TEXT))
    .setProtectedHeader({ enc: 'A256GCM' })
    .setSharedUnprotectedHeader({ alg: 'RSA-OAEP-256' })
    .addRecipient(group.publicKey)
    .setUnprotectedHeader({ kid: 'user:other' })
    .addRecipient(user.publicKey)
    .encrypt()
  expect(decodeText(await decryptData(JSON.stringify(envelope), user.privateKey))).toBe(TEXT)

  const flattened = await new jose.FlattenedEncrypt(encodeText(TEXT))
    .setProtectedHeader({ alg: 'A256KW', enc: 'A256GCM' })
    .encrypt(hash)
  expect(decodeText(await flattenedDecrypt(JSON.stringify(flattened), hash))).toBe(TEXT)
})

test.each([
  { alg: 'dir', enc: 'A256GCM' },
  { alg: 'A256GCMKW', enc: 'A256GCM' },
  { alg: 'A256KW', enc: 'A128GCM' },
])('a device key wrapped with $alg and $enc is refused', async (header) => {
  const envelope = await new jose.FlattenedEncrypt(encodeText(TEXT)).setProtectedHeader(header).encrypt(hash)
  await expect(flattenedDecrypt(JSON.stringify(envelope), hash)).rejects.toThrow(
    jose.errors.JOSEAlgNotAllowed,
  )
})

test('a note for the doctors alone keeps the general form and stays shut to the member', async () => {
  const note = await encryptForMultipleRecipients(TEXT, [
    { principalType: 'group', publicKey: group.publicKey },
  ])
  expect(note).toMatchObject({ unprotected: { alg: 'RSA-OAEP-256' }, recipients: [{ header: {} }] })
  await expect(decryptData(note, user.privateKey)).rejects.toThrow(jose.errors.JOSEError)
})

test.each(['ciphertext', 'tag', 'iv', 'protected', 'encrypted_key'] as const)(
  'a changed bit in %s is refused',
  async (field) => {
    const general = await forBoth()
    const holder: Partial<jose.FlattenedJWE> = field === 'encrypted_key' ? general.recipients[0]! : general
    holder[field] = flip(holder[field])
    await expect(decryptData(general, user.privateKey)).rejects.toThrow(jose.errors.JOSEError)

    const flat = await flattenedEncrypt(encodeText(TEXT), hash)
    await expect(
      flattenedDecrypt(JSON.stringify({ ...flat, [field]: flip(flat[field]) }), hash),
    ).rejects.toThrow(jose.errors.JOSEError)
  },
)

test('the password hash is standard PBKDF2, and is never derived by a guess', async () => {
  const settings = { algorithm: 'pbkdf2-sha256', iterations: 1000 }
  const { current } = await derivePasswordHashes('Été 2026', 'phrase', settings)
  expect([...current]).toEqual([...pbkdf2Sync('Été 2026', 'phrase', 1000, 32, 'sha256')])
  await expect(derivePasswordHashes('a', 'b', { ...settings, algorithm: 'argon2' })).rejects.toThrow('argon2')
})

test.each([
  [250, 3],
  [99, 1],
])('a wait of %i ms gives up after %i checks', async (timeout, checks) => {
  const condition = jest.fn(() => false)
  await expect(until(condition, timeout)).rejects.toThrow('Until method has reached max tries')
  expect(condition).toHaveBeenCalledTimes(checks)
})
