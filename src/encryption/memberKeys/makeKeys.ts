import { Logger } from '@/foundation/logger'
import { encodeText } from '../bytes'
import { MEMBER_RECOVERY_KEYS_INTERVAL } from '../constants'
import { encryptForMultipleRecipients } from '../jwe'
import { generateKeysAsPKCS8PEM, importKeyPair, importPublicKey, isEncryptionAvailable } from '../keyPairs'
import type { KeyringState } from '../keyring'
import { sanitised, type KeysRecord } from './keysRecord'
import { sendKeys, type KeyWork } from './keyWork'

export const awaitingRecovery = (passwordHash?: Uint8Array): KeyringState => ({
  decryptionFailed: { passwordHash, recoveryCheckAt: Date.now() + MEMBER_RECOVERY_KEYS_INTERVAL },
})

async function groupPublicKey({ keyring, server }: KeyWork) {
  const held = keyring.get().doctorGroupPublicKey
  if (held) return held
  const { publicKey } = await server.getDoctorGroup()
  if (!publicKey) throw new Error('Unable to get doctor public key, please try again later.')
  const doctorGroupPublicKey = await importPublicKey(publicKey)
  keyring.update({ doctorGroupPublicKey })
  return doctorGroupPublicKey
}

export async function generateKeys(
  work: KeyWork,
  record: KeysRecord,
  passwordHash?: Uint8Array,
): Promise<KeyringState> {
  Logger.info('Generating new encryption keys')
  if (!isEncryptionAvailable()) throw new Error('Encryption is not available')
  if (!passwordHash) {
    Logger.error(
      'Failed to generate user and device keys, you cannot generate keys before the user has been forced to log out to generate passwordHash',
    )
    return { decryptionFailed: {} }
  }

  const [user, device, group] = await Promise.all([
    generateKeysAsPKCS8PEM(),
    generateKeysAsPKCS8PEM(),
    groupPublicKey(work),
  ])
  const userSecretKey = await encryptForMultipleRecipients(user.privateKeyAsPEM, [
    { principalType: 'device', publicKey: await importPublicKey(device.publicKeyAsPEM) },
    { principalType: 'group', publicKey: group },
  ])
  Logger.info('Generate and update keys')
  Logger.info('Keys have been generated, updating keys')
  await sendKeys(work, record, {
    passwordHash,
    devicePrivateKey: encodeText(device.privateKeyAsPEM),
    devicePublicKey: device.publicKeyAsPEM,
    userPublicKey: user.publicKeyAsPEM,
    userSecretKeyAsJwe: JSON.stringify(userSecretKey),
    userSecretRecoveryRequested: false,
  })
  return { memberKeys: await importKeyPair(user.publicKeyAsPEM, user.privateKeyAsPEM) }
}

/** The user key stays as it is; the member can read again once a doctor has wrapped it for the new device key. */
export async function replaceDeviceKey(work: KeyWork, record: KeysRecord, passwordHash?: Uint8Array) {
  Logger.info(`Generate new device key key and place user in recovery path, ${sanitised(record)}`)
  if (!passwordHash) {
    Logger.error(
      'We should never reach this point as we should only reach handleDeviceKeyDecryptionFailure with a password hash.',
    )
    return { decryptionFailed: {} }
  }

  Logger.info('Password hash found, so regenerating the device keys and flagging for recovery.')
  const device = await generateKeysAsPKCS8PEM()
  await sendKeys(work, record, {
    passwordHash,
    devicePrivateKey: encodeText(device.privateKeyAsPEM),
    devicePublicKey: device.publicKeyAsPEM,
    userSecretRecoveryRequested: true,
  })
  return awaitingRecovery(passwordHash)
}
