/*
 * Keeps the members' encryption keys and plays the doctors who help a member back to theirs. A
 * first PATCH brings the device's keys and the user's; a later one may bring only a new device and
 * ask for recovery. `recover` then wraps the stored user key for that device with the help of the
 * doctors' key pair. The schemas check the shape of each envelope, and the server keeps it as the
 * text it was.
 */
import * as jose from 'jose'
import { z } from 'zod'
import { renewKeyEncryptionKey, wrapForDevice } from '../../src/encryption/doctors/envelopes'
import { body, checked, found, refuse } from '../http'
import type { Account, Area } from '../world'

const RSA = 'RSA-OAEP-256'

async function makeDoctorGroup() {
  // Must be extractable, or the exports below would fail.
  const keys = await jose.generateKeyPair(RSA, { extractable: true })
  return {
    ...keys,
    ...(await renewKeyEncryptionKey(new TextEncoder().encode(await jose.exportPKCS8(keys.privateKey)))),
    publicKeyAsPEM: await jose.exportSPKI(keys.publicKey),
  }
}

/**
 * Holds the promise, not the finished keys, so calls that come while the pair is being made wait
 * for the same one.
 */
let group: ReturnType<typeof makeDoctorGroup> | undefined

/** The doctors' key pair. Making one is slow, so all worlds share it. */
export const doctorGroup = () => (group ??= makeDoctorGroup())

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    // Lets `jsonText` report a failed check instead of throwing inside it.
    return undefined
  }
}

/**
 * The value stays a string, and the parsed JSON serves the check only.
 */
export const jsonText = (schema: z.ZodType) =>
  z.string().refine((text) => schema.safeParse(parseJson(text)).success, 'not the expected envelope')
export const sealed = {
  protected: z.base64url(),
  iv: z.base64url(),
  ciphertext: z.base64url(),
  tag: z.base64url(),
}
const recipient = (type: string) =>
  z.strictObject({
    header: z.strictObject({ kid: z.string().regex(new RegExp(`^${type}:[\\w-]{43}$`)) }),
    encrypted_key: z.base64url(),
  })
/**
 * Matches the PEM frame and its characters but does not load the key.
 */
export const publicKey = z.string().regex(/^-----BEGIN PUBLIC KEY-----[\s\w+/=]+-----END PUBLIC KEY-----\s*$/)

const device = {
  device_public_key: publicKey,
  device_secret_key_as_jwe: jsonText(z.strictObject({ ...sealed, encrypted_key: z.base64url() })),
  is_device_secret_encrypted: z.literal(true),
}
/**
 * The tuple wants exactly two recipients, the device first and the group second.
 */
export const userKeys = {
  user_public_key: publicKey,
  user_secret_key_as_jwe: jsonText(
    z.strictObject({
      ...sealed,
      unprotected: z.strictObject({ alg: z.literal(RSA) }),
      recipients: z.tuple([recipient('device'), recipient('group')]),
    }),
  ),
}
/**
 * With recovery requested, the strict schema refuses user keys; without it, they are required.
 */
const keysUpdate = z.discriminatedUnion('user_secret_recovery_requested', [
  z.strictObject({ ...device, ...userKeys, user_secret_recovery_requested: z.literal(false) }),
  z.strictObject({ ...device, user_secret_recovery_requested: z.literal(true) }),
])

export interface StoredKeys {
  user_public_key?: string
  user_secret_key_as_jwe?: string
  device_public_key?: string
  device_secret_key_as_jwe?: string
  is_device_secret_encrypted?: boolean
  user_secret_recovery_requested?: boolean
}

export const encryptionUserId = ({ id }: Pick<Account, 'id'>) => `encryption-user-${id}`

/** By account id, for `world.state`. */
export const memberKeys = () => new Map<number, StoredKeys>()

/** What a doctor's app does. */
async function recover(keys: StoredKeys) {
  const { user_secret_key_as_jwe: envelope, device_public_key: device } = keys
  keys.user_secret_key_as_jwe = await wrapForDevice(found(envelope), found(device), await doctorGroup())
  // Set after the wrapping, so a failure leaves the request open for the next call.
  keys.user_secret_recovery_requested = false
}

/** `POST /local/recover-keys` plays the doctor for every member who waits for one. */
export const encryption: Area = (world) => {
  const { api, local } = world
  const stored = world.state(memberKeys)
  // A member without keys gets a record with only the `id`.
  const recordOf = (account: Account) => ({ id: encryptionUserId(account), ...stored.get(account.id) })

  api.get('/encryption/key/algorithm', (c) => c.json({ algorithm: 'pbkdf2-sha256', iterations: 600_000 }))

  api.get('/encryption/keys', (c) => c.json(recordOf(world.member(c))))

  api.patch('/encryption/keys', async (c) => {
    const account = world.member(c)
    const update: StoredKeys = await body(c, keysUpdate)
    const before = stored.get(account.id)
    // The user key is set once: every message of the member is encrypted for it.
    const userKey =
      before?.user_public_key ?? update.user_public_key ?? refuse(400, 400, 'NO_KEYS_TO_RECOVER')
    // Sending the same user key again is fine, and only a different one is refused.
    if ((update.user_public_key ?? userKey) !== userKey) refuse(409, 409, 'USER_KEY_EXISTS')
    // The merge keeps the earlier user envelope when a recovery request brings only device keys.
    // `recover` needs that envelope.
    stored.set(account.id, { ...before, ...update })
    return c.json(recordOf(account))
  })

  api.get('/encryption/public-key', (c) => {
    world.member(c)
    const asked = checked(
      c.req.query(),
      z.strictObject({ app_id: z.string().min(1), app_user_id: z.string() }),
    )
    const account = found(world.accounts.find(({ id }) => String(id) === asked.app_user_id))
    const { id, user_public_key } = recordOf(account)
    // Any member may ask for another's key, so only the public half and the id leave here.
    return c.json({ id, user_public_key })
  })

  local.post('/recover-keys', async (c) => {
    // Waits for all of them, so the members' keys are ready once the answer arrives.
    await Promise.all([...stored.values()].filter((keys) => keys.user_secret_recovery_requested).map(recover))
    return c.json({})
  })
}
