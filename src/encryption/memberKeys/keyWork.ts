import { flattenedEncrypt } from '../jwe'
import type { Keyring } from '../keyring'
import type { PasswordHashStore } from '../passwordHashes'
import { haveSameKeys, type KeysRecord, type KeysUpdate } from './keysRecord'

/** Each call goes to the server, never to a cache: what follows from the answers can't be undone. */
export interface KeyServer {
  getKeys(): Promise<KeysRecord>
  updateKeys(update: KeysUpdate): Promise<unknown>
  getDoctorGroup(): Promise<{ publicKey?: string }>
}

export interface KeyWork {
  keyring: Keyring
  hashes: PasswordHashStore
  server: KeyServer
}

/** What the work started from no longer holds: the member signed out, or another device was quicker. */
export class OvertakenError extends Error {}

/** Stands before each request and each write: after a sign-out they would hit the next member. */
export function assertSameMember({ keyring }: KeyWork) {
  if (keyring.get().isCleared) throw new OvertakenError()
}

interface NewKeys extends Omit<KeysUpdate, 'deviceSecretKeyAsJwe' | 'isDeviceSecretEncrypted'> {
  devicePrivateKey: Uint8Array
  passwordHash: Uint8Array
}

/** The only write to the server. It replaces `record` and nothing else. */
export async function sendKeys(work: KeyWork, record: KeysRecord, keys: NewKeys) {
  const { devicePrivateKey, passwordHash, ...fields } = keys
  const deviceSecretKeyAsJwe = JSON.stringify(await flattenedEncrypt(devicePrivateKey, passwordHash))

  assertSameMember(work)
  if (!haveSameKeys(record, await work.server.getKeys())) throw new OvertakenError()
  assertSameMember(work)
  await work.server.updateKeys({ ...fields, deviceSecretKeyAsJwe, isDeviceSecretEncrypted: true })
  assertSameMember(work)
  await work.hashes.saveUsed(passwordHash)
}
