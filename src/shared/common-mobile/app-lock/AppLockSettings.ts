import type { UseQueryResult } from '@tanstack/react-query'
import type { Id } from '@/api-sdk/core'
import type { SecretName } from '@/platform/secretNames'
import { neededContext } from '@/foundation/neededContext'

/** Where a country keeps the one code. Each call rejects when the storage fails. */
export interface PinCodeStorage {
  save(code: string): Promise<void>
  matches(code: string): Promise<boolean>
  remove(): Promise<void>
}

/** What a country tells the lock. */
export interface AppLockSettings {
  storage: PinCodeStorage
  /** Where earlier versions kept a member's code. */
  formerSecretName(userId: Id): SecretName
  /** The screen that the set-up returns to. */
  settingsRoute: string
  /** The member whom the lock greets. */
  useMemberQuery(): Pick<
    UseQueryResult<{ firstName?: string | null }>,
    'data' | 'isFetched' | 'isPaused' | 'failureCount'
  >
}

export const [AppLockContext, useAppLockSettings] = neededContext<AppLockSettings>(
  'The lock needs a <PinCodeLockScreenWrapper> above it',
)
