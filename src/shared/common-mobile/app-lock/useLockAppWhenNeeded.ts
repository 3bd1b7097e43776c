import { useEffect, useLayoutEffect, useState } from 'react'
import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { appState } from '@/platform/appState'
import { lockGate } from '@/platform/lockGate'
import { privacyCover } from '@/platform/privacyCover'
import { pinCodeActions, useLockStore, usePinCodeField } from './pinCodeSlice'
import { takeSkip } from './skipNextAppLock'
import { useMigrateToNewPrivateMode } from './useMigrateToNewPrivateMode'
import { useIsAppLocked, usePinCode, useUnlockApp } from './usePinCode'
import { hideCoverSoon, holdPrivacyCover } from './usePrivacyCover'

/** Time for a picture, or for a payment's approval in the bank's app. */
const LONGEST_SKIP_MS = 3 * 60_000

/** The rules of the lock, for as long as the app runs. It is armed while the member who set a code is signed in. */
export function useLockAppWhenNeeded() {
  const store = useLockStore()
  const userId = useCurrentUserId()

  // Not in an effect: the first frame must be locked already. Nothing listens to the store yet.
  useState(() => {
    const saved = store.getState().pinCode
    const hasPinCode = saved.hasPinCode || Boolean(saved.code)
    store.dispatch(pinCodeActions.updateState({ hasPinCode, isAppLocked: hasPinCode && userId !== null }))
  })
  useMigrateToNewPrivateMode()

  const { isPinCodeEnabled, disablePinCode } = usePinCode()
  const unlock = useUnlockApp()
  const owner = usePinCodeField('userId')
  const isOtherMember = userId !== null && owner != null && !isSameId(owner, userId)
  const isArmed = isPinCodeEnabled && userId !== null && !isOtherMember
  const isLocked = useIsAppLocked() && isArmed

  useEffect(() => {
    if (isOtherMember) disablePinCode()
  }, [isOtherMember, disablePinCode])

  // The server can end a sign-in behind the lock. Whoever then gives the password needs no code.
  useEffect(() => {
    if (!isArmed && store.getState().pinCode.isAppLocked) unlock()
  }, [isArmed, store, unlock])

  useLayoutEffect(() => {
    lockGate.setClosed(isLocked)
    return () => lockGate.setClosed(false)
  }, [isLocked])

  useEffect(() => {
    if (!isArmed) return undefined
    const lock = () => store.dispatch(pinCodeActions.updateState({ isAppLocked: true }))
    let wasSkipped = false
    const departures = privacyCover.addListener('appClosedByUser', () => {
      wasSkipped = takeSkip()
      if (wasSkipped) return
      lock()
      hideCoverSoon()
    })
    // Our own second activities on Android end in a return too, but nobody had left.
    const stopWatching = appState.onReturn((msAway) => {
      if (wasSkipped && msAway > LONGEST_SKIP_MS) lock()
      wasSkipped = false
    })
    const releaseCover = holdPrivacyCover()
    return () => {
      releaseCover()
      stopWatching()
      departures.remove()
    }
  }, [isArmed, store])

  return { isArmed, isLocked }
}
