import { Logger } from '@/foundation/logger'
import { areUint8ArrayEquals, decodeText } from '../bytes'
import { NULL_PASSWORD_HASH } from '../constants'
import { decryptData, flattenedDecrypt, isWrappedOtherwise } from '../jwe'
import { importKeyPair, importPrivateKey } from '../keyPairs'
import type { KeyringState } from '../keyring'
import type { PasswordHashes } from '../passwordHashes'
import { fingerprintOf, sanitised, type CompleteKeysRecord } from './keysRecord'
import { assertSameMember, sendKeys, type KeyWork } from './keyWork'
import { replaceDeviceKey } from './makeKeys'

type Hashes = PasswordHashes & { current: Uint8Array }

const NEW_LINE = `\n${' '.repeat(12)}`

const logFailureOf = {
  used: () =>
    Logger.info(
      `Unable to decrypt device secret key using the password hash used for encryption.${NEW_LINE}We are going to fallback to the current password hash, it may fail.`,
    ),
  current: () => Logger.warn('Unable to decrypt device secret key using the current password hash.'),
  legacy: () => Logger.warn('Unable to decrypt device secret key using the legacy password hash.'),
}

async function openDeviceKey(record: CompleteKeysRecord, hashes: Hashes) {
  const openWith = async (hash: Uint8Array) => ({
    hash,
    pem: await flattenedDecrypt(record.deviceSecretKeyAsJwe, hash),
  })
  if (!record.isDeviceSecretEncrypted) return openWith(NULL_PASSWORD_HASH)

  for (const name of ['used', 'current', 'legacy'] as const) {
    const hash = hashes[name]
    const opened = hash && (await openWith(hash).catch(logFailureOf[name]))
    if (opened) return opened
  }
}

export async function openKeys(
  work: KeyWork,
  record: CompleteKeysRecord,
  hashes: Hashes,
): Promise<KeyringState> {
  const device = await openDeviceKey(record, hashes)
  if (!device) return giveUpOnDeviceKey(work, record, hashes)

  const logFailure = (error: unknown) =>
    Logger.error(`Unable to re-generate device private key, ${sanitised(record)}`, { error })

  const deviceKey = await importPrivateKey(decodeText(device.pem))
  const memberKeys = await decryptData(record.userSecretKeyAsJwe, deviceKey)
    .then((pem) => importKeyPair(record.userPublicKey, decodeText(pem)))
    .catch(logFailure)
  if (!memberKeys) return replaceDeviceKey(work, record, hashes.current)

  assertSameMember(work)
  work.keyring.update({ memberKeys })
  if (device.hash === hashes.current) await work.hashes.saveUsed(hashes.current)
  if (!areUint8ArrayEquals(device.hash, hashes.current)) {
    Logger.info('Rotate device private key with the new encryption key')
    // A failure loses nothing: the hash that opened the key is still kept, and the next start tries again.
    await sendKeys(work, record, {
      passwordHash: hashes.current,
      devicePrivateKey: device.pem,
      devicePublicKey: record.devicePublicKey,
      userPublicKey: record.userPublicKey,
      userSecretKeyAsJwe: record.userSecretKeyAsJwe,
      userSecretRecoveryRequested: false,
    }).catch(logFailure)
  }
  return { memberKeys }
}

async function giveUpOnDeviceKey(work: KeyWork, record: CompleteKeysRecord, { current, seen }: Hashes) {
  Logger.error(`The device secret key could not be decrypted, ${sanitised(record)}`)

  // The password isn't to blame.
  if (isWrappedOtherwise(record.deviceSecretKeyAsJwe)) return { decryptionFailed: { passwordHash: current } }

  // The key is lost only if it was already wrapped like this when the server accepted our password. Otherwise
  // another device may hold a newer password, and replacing the key would lock it out: this one signs in again.
  if (!seen || !areUint8ArrayEquals(seen, fingerprintOf(record))) {
    assertSameMember(work)
    await work.hashes.clear()
    return { decryptionFailed: {} }
  }

  Logger.warn(
    [
      'Unable to decrypt device secret key.',
      'At this point it means that the member has changed their password and deleted the app before we had a chance to re-encrypt the keys.',
      'We need to use the recovery flow for the existing messages (if any) and generate new keys.',
    ].join(NEW_LINE),
  )
  return replaceDeviceKey(work, record, current)
}
