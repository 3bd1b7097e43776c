import { useCallback } from 'react'
import { useDispatch } from 'react-redux'
import { useCurrentUserId } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { useAppLockSettings, type PinCodeStorage } from './AppLockSettings'
import { pinCodeActions, pinCodeResetState, unlockedState, usePinCodeField } from './pinCodeSlice'

/** Tells whether the code is stored. The error stays out of the log, since it may quote what was written. */
export const savePinCode = (storage: PinCodeStorage, code: string) =>
  storage.save(code).then(
    () => true,
    () => {
      Logger.warn('Could not store the lock’s code')
      return false
    },
  )

export function usePinCode() {
  const { storage } = useAppLockSettings()
  const userId = useCurrentUserId()
  const dispatch = useDispatch()

  async function enablePinCode(code: string) {
    if (userId === null || !(await savePinCode(storage, code))) return false
    dispatch(pinCodeActions.updateState({ userId, hasPinCode: true, code: undefined }))
    return true
  }

  const disablePinCode = useCallback(() => {
    storage.remove().catch(() => {}) // a code that the state doesn't know of is never asked for
    dispatch(pinCodeActions.updateState(pinCodeResetState))
  }, [storage, dispatch])

  return {
    isPinCodeEnabled: usePinCodeField('hasPinCode'),
    /** Resolves to whether the code is stored. If not, the former one still holds. */
    enablePinCode,
    disablePinCode,
    /** Only tells whether the code is right. */
    tryUnlockAppWithPinCode: (code: string) => storage.matches(code).catch(() => false),
  }
}

export const useIsAppLocked = () => usePinCodeField('isAppLocked')

export function useUnlockApp() {
  const dispatch = useDispatch()
  return useCallback(() => void dispatch(pinCodeActions.updateState(unlockedState)), [dispatch])
}
