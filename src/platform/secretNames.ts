/** A keychain can't be listed, so sign-out deletes these by name. */
export const memberSecrets = [
  'encryption.passwordHash.current',
  'encryption.passwordHash.legacy',
  'encryption.passwordHash.used',
  'encryption.passwordHash.seen',
  'clinic-booking-stripe-3D-secure-callback-state',
  'unfinished-payments',
] as const

/** After an ending that the member didn't ask for, these wait for them, as their unsent papers do. */
export const secretsKeptWithPapers: readonly SecretName[] = [
  'encryption.passwordHash.used',
  'unfinished-payments',
]

/**
 * Nothing else can be stored. A name that is to outlive a sign-out joins this type and not the list.
 * Names hold only letters, digits, ".", "-" and "_".
 */
export type SecretName =
  (typeof memberSecrets)[number] | 'appLockPinCode' | `pinCodeKey${string}` | `yakFlxhNkq${string}`
