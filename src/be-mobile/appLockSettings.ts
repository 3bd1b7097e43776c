import { useMemo } from 'react'
import { useCurrentUserQuery } from '@/api-sdk/be/profile'
import type { AppLockSettings } from '@/shared/common-mobile/app-lock/AppLockSettings'
import { hashedStorage } from '@/shared/common-mobile/app-lock/hashedStorage'
import { useLockStore } from '@/shared/common-mobile/app-lock/pinCodeSlice'

export function useBeAppLockSettings() {
  const store = useLockStore()
  return useMemo(
    (): AppLockSettings => ({
      storage: hashedStorage(store),
      formerSecretName: (userId) => `yakFlxhNkq${userId}`,
      settingsRoute: 'PrivacySettings',
      useMemberQuery: useCurrentUserQuery,
    }),
    [store],
  )
}
