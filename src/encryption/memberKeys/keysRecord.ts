import { blake2b } from '@noble/hashes/blake2.js'
import type { FieldShapes } from '@/api-sdk/core'
import { encodeText } from '../bytes'

/** Public keys are PEM texts, `…AsJwe` the JSON text of an envelope. A new member has only the `id`. */
export interface KeysRecord {
  id: string
  userPublicKey?: string
  /** Wrapped for the device key and for the doctors' group. */
  userSecretKeyAsJwe?: string
  devicePublicKey?: string
  /** Wrapped under the password hash, or under the null hash when `isDeviceSecretEncrypted` is false. */
  deviceSecretKeyAsJwe?: string
  isDeviceSecretEncrypted?: boolean
  /** The device key was replaced, and a doctor has yet to wrap the user key for it. */
  userSecretRecoveryRequested?: boolean
}

export const keysRecordShape: FieldShapes<KeysRecord> = {
  id: 'string',
  'userPublicKey?': 'string',
  'userSecretKeyAsJwe?': 'string',
  'devicePublicKey?': 'string',
  'deviceSecretKeyAsJwe?': 'string',
  'isDeviceSecretEncrypted?': 'boolean',
  'userSecretRecoveryRequested?': 'boolean',
}

export type KeysUpdate = Omit<KeysRecord, 'id'>

export type CompleteKeysRecord = KeysRecord &
  Required<
    Pick<KeysRecord, 'userPublicKey' | 'userSecretKeyAsJwe' | 'devicePublicKey' | 'deviceSecretKeyAsJwe'>
  >

export const isComplete = (record: KeysRecord): record is CompleteKeysRecord =>
  !!(
    record.userPublicKey &&
    record.userSecretKeyAsJwe &&
    record.devicePublicKey &&
    record.deviceSecretKeyAsJwe
  )

export const haveSameKeys = (a: KeysRecord, b: KeysRecord) =>
  a.id === b.id && a.userPublicKey === b.userPublicKey && a.deviceSecretKeyAsJwe === b.deviceSecretKeyAsJwe

/** It changes whenever any device wraps the device key anew. */
export const fingerprintOf = ({ deviceSecretKeyAsJwe }: KeysRecord) =>
  blake2b(encodeText(deviceSecretKeyAsJwe ?? ''), { dkLen: 32 })

/** For the log: without the envelopes. */
export const sanitised = (record: KeysRecord) =>
  JSON.stringify({ ...record, userSecretKeyAsJwe: undefined, deviceSecretKeyAsJwe: undefined })
