import { useEffect } from 'react'
import { useCurrentUserId, type Id } from '@/api-sdk/core'
import { secureStorage } from '@/platform/secureStorage'
import { useAppLockSettings, type AppLockSettings } from './AppLockSettings'
import { pinCodeActions, useLockStore } from './pinCodeSlice'
import { savePinCode } from './usePinCode'

type Store = ReturnType<typeof useLockStore>

async function moveClearCode(store: Store, { storage }: AppLockSettings) {
  const { code } = store.getState().pinCode
  if (code && (await savePinCode(storage, code)))
    store.dispatch(pinCodeActions.updateState({ code: undefined }))
}

async function moveFormerSecret(store: Store, { storage, formerSecretName }: AppLockSettings, userId: Id) {
  if (store.getState().pinCode.hasMigrated) return
  const name = formerSecretName(userId)
  const code = await secureStorage.get(name).catch(() => null)
  if (code) {
    if (!(await savePinCode(storage, code))) return
    const isBiometricsEnabled = store.getState().preferences.useBiometricAuth === true
    store.dispatch(pinCodeActions.updateState({ userId, hasPinCode: true, isBiometricsEnabled }))
  }
  store.dispatch(pinCodeActions.updateState({ hasMigrated: true }))
  secureStorage.remove(name).catch(() => {})
  // This runs once for each installation, and on iOS the code of an earlier one outlives the app.
  if (!store.getState().pinCode.hasPinCode) storage.remove().catch(() => {})
}

/** Moves a code that an earlier version stored. The old copy goes only once the new one is saved. */
export function useMigrateToNewPrivateMode() {
  const store = useLockStore()
  const settings = useAppLockSettings()
  const userId = useCurrentUserId()

  useEffect(() => void moveClearCode(store, settings), [store, settings])
  useEffect(() => {
    if (userId !== null) void moveFormerSecret(store, settings, userId)
  }, [store, settings, userId])
}
