// Every client and the server must agree on these: changing one locks members out of what is stored.
export const KEY_WRAPPING_ALG = 'RSA-OAEP-256'
export const CONTENT_ENCRYPTION_ALG = 'A256GCM'
export const DEVICE_PRIVATE_KEY_ENCRYPTION_ALG = 'A256KW'
export const RSA_MODULUS_LENGTH = 3072
export const PASSWORD_HASH_ALG = 'pbkdf2-sha256'
export const PASSWORD_HASH_BYTES = 32

/** Opens device keys from before they were protected by a password. Nothing is ever wrapped under it. */
export const NULL_PASSWORD_HASH = new Uint8Array(PASSWORD_HASH_BYTES)

/** How long to wait, in milliseconds, before looking again whether a doctor has recovered the keys. */
export const MEMBER_RECOVERY_KEYS_INTERVAL = 300_000

/** How long to wait, in milliseconds, before asking again for keys that couldn't be loaded. */
export const KEYS_RETRY_INTERVAL = 3_000

/** Each further wait is twice as long, up to this. */
export const LONGEST_KEYS_RETRY_INTERVAL = 60_000
