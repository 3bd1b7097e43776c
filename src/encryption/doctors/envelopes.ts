// How the doctors' group wraps its keys. Only doctors' clients do so, and no app imports this folder.
import * as jose from 'jose'
import { decodeText, encodeText } from '../bytes'
import { CONTENT_ENCRYPTION_ALG, KEY_WRAPPING_ALG } from '../constants'
import type { DoctorGroupRecord } from '../endpoints'
import { decryptData, encryptForMultipleRecipients } from '../jwe'
import { importKeyPair, importPublicKey } from '../keyPairs'

/** What a doctor of the group holds while they work. */
export interface DoctorGroupKeys extends CryptoKeyPair {
  privateKeyAsPKCS8: Uint8Array
  /** Opens the group's private key, and is itself wrapped for each doctor. */
  keyEncryptionKeyAsJwk: Uint8Array
  /** The version of the group that these keys belong to. */
  updatedAt?: string
}

export async function openGroupKeys(
  { publicKey, privateKeyAsJwe, keyEncryptionKeyAsJwe, updatedAt }: DoctorGroupRecord,
  doctor: CryptoKeyPair,
): Promise<DoctorGroupKeys> {
  if (!privateKeyAsJwe || !keyEncryptionKeyAsJwe)
    throw new Error(
      'Unable to find doctor group private key for the user. Action: check if the current user is a doctor and has been added to the doctor group.',
    )
  const { plaintext: jwk } = await jose.flattenedDecrypt(JSON.parse(keyEncryptionKeyAsJwe), doctor.privateKey)
  const key = await jose.importJWK(JSON.parse(decodeText(jwk)), CONTENT_ENCRYPTION_ALG)
  // The key's bytes fit several algorithms, so the envelope's own header is not left to choose.
  const { plaintext: pem } = await jose.flattenedDecrypt(JSON.parse(privateKeyAsJwe), key, {
    keyManagementAlgorithms: ['dir'],
    contentEncryptionAlgorithms: [CONTENT_ENCRYPTION_ALG],
  })
  return {
    ...(await importKeyPair(publicKey, decodeText(pem))),
    privateKeyAsPKCS8: pem,
    keyEncryptionKeyAsJwk: jwk,
    updatedAt,
  }
}

/** The group's key-encryption key, which only this doctor opens. */
export async function wrapForDoctor(keyEncryptionKeyAsJwk: Uint8Array, userPublicKey: string) {
  const envelope = await new jose.FlattenedEncrypt(keyEncryptionKeyAsJwk)
    .setProtectedHeader({ enc: CONTENT_ENCRYPTION_ALG })
    .setUnprotectedHeader({ alg: KEY_WRAPPING_ALG })
    .encrypt(await importPublicKey(userPublicKey))
  return JSON.stringify(envelope)
}

/** Puts the group's private key under a new key-encryption key. */
export async function renewKeyEncryptionKey(privateKeyAsPKCS8: Uint8Array) {
  const key = await jose.generateSecret(CONTENT_ENCRYPTION_ALG, { extractable: true })
  const envelope = await new jose.FlattenedEncrypt(privateKeyAsPKCS8)
    .setProtectedHeader({ alg: 'dir', enc: CONTENT_ENCRYPTION_ALG })
    .encrypt(key)
  return {
    privateKeyAsJwe: JSON.stringify(envelope),
    keyEncryptionKeyAsJwk: encodeText(JSON.stringify(await jose.exportJWK(key))),
  }
}

/** Gives a member's private key to the device key that they have now. */
export async function wrapForDevice(
  userSecretKeyAsJwe: string,
  devicePublicKey: string,
  group: CryptoKeyPair,
) {
  const userPrivateKey = await decryptData(userSecretKeyAsJwe, group.privateKey)
  const envelope = await encryptForMultipleRecipients(userPrivateKey, [
    { principalType: 'device', publicKey: await importPublicKey(devicePublicKey) },
    { principalType: 'group', publicKey: group.publicKey },
  ])
  return JSON.stringify(envelope)
}
