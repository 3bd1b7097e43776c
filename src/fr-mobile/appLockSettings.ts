/*
 * Keeps the PIN code in the secure storage, and gives the shared app lock the means to save,
 * compare and remove it.
 */
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { secureStorage } from '@/platform/secureStorage'
import type { AppLockSettings } from '@/shared/common-mobile/app-lock/AppLockSettings'

/**
 * Codes already saved are found by this name, so another name would lose them.
 */
const NAME = 'appLockPinCode'

export const appLockSettings: AppLockSettings = {
  storage: {
    save: (code) => secureStorage.set(NAME, code),
    matches: async (code) => (await secureStorage.get(NAME)) === code,
    remove: () => secureStorage.remove(NAME),
  },
  // User 101 gives `pinCodeKey101`, while `NAME` is the same whoever is signed in.
  formerSecretName: (userId) => `pinCodeKey${userId}`,
  settingsRoute: 'UserConfidentialityAndSecurity',
  useMemberQuery: useCurrentUserQuery,
}
