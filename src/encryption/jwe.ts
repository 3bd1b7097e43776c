import * as jose from 'jose'
import { toBytes } from './bytes'
import { CONTENT_ENCRYPTION_ALG, DEVICE_PRIVATE_KEY_ENCRYPTION_ALG, KEY_WRAPPING_ALG } from './constants'

export interface EncryptionRecipient {
  principalType: 'user' | 'group' | 'device' | 'service'
  /** Extractable, since the key id is computed from it. */
  publicKey: CryptoKey
}

export async function recipientHeader({ principalType, publicKey }: EncryptionRecipient) {
  const thumbprint = await jose.calculateJwkThumbprint(await jose.exportJWK(publicKey), 'sha256')
  return { kid: `${principalType}:${thumbprint}` }
}

export async function encryptForMultipleRecipients(
  data: string | Uint8Array | Blob,
  recipients: EncryptionRecipient[],
) {
  const envelope = new jose.GeneralEncrypt(await toBytes(data))
    .setProtectedHeader({ enc: CONTENT_ENCRYPTION_ALG })
    .setSharedUnprotectedHeader({ alg: KEY_WRAPPING_ALG })
  for (const recipient of recipients) {
    envelope.addRecipient(recipient.publicKey).setUnprotectedHeader(await recipientHeader(recipient))
  }
  return envelope.encrypt()
}

/** Tries the recipients in order, whatever their key ids say. */
export async function decryptData(envelope: jose.GeneralJWE | string, privateKey: CryptoKey) {
  const parsed = typeof envelope === 'string' ? JSON.parse(envelope) : envelope
  return (await jose.generalDecrypt(parsed, privateKey)).plaintext
}

export function flattenedEncrypt(plaintext: Uint8Array, passwordHash: Uint8Array) {
  return new jose.FlattenedEncrypt(plaintext)
    .setProtectedHeader({ alg: DEVICE_PRIVATE_KEY_ENCRYPTION_ALG, enc: CONTENT_ENCRYPTION_ALG })
    .encrypt(passwordHash)
}

/** Whether another client may have wrapped it in a way that we don't know. A damaged text holds no key for anybody. */
export function isWrappedOtherwise(envelope: string) {
  try {
    const { alg, enc } = jose.decodeProtectedHeader(JSON.parse(envelope))
    return alg !== DEVICE_PRIVATE_KEY_ENCRYPTION_ALG || enc !== CONTENT_ENCRYPTION_ALG
  } catch (error) {
    // The compact form is no JSON either, but has five parts.
    return !(error instanceof SyntaxError) || envelope.split('.').length === 5
  }
}

/** Bytes fit several algorithms, so the envelope's own header is not left to choose. */
export async function flattenedDecrypt(envelope: string, passwordHash: Uint8Array) {
  const { plaintext } = await jose.flattenedDecrypt(JSON.parse(envelope), passwordHash, {
    keyManagementAlgorithms: [DEVICE_PRIVATE_KEY_ENCRYPTION_ALG],
    contentEncryptionAlgorithms: [CONTENT_ENCRYPTION_ALG],
  })
  return plaintext
}
