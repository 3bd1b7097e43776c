import { useEffect, useSyncExternalStore } from 'react'
import { appState } from '@/platform/appState'
import { links } from '@/platform/links'
import { lockGate } from '@/platform/lockGate'
import { notifications, type NotificationPermission } from '@/platform/notifications'
import { Logger } from '@/foundation/logger'

// One answer for all screens: what is granted on one shows on the others.
let permission: NotificationPermission | undefined
const listeners = new Set<() => void>()

async function refresh() {
  try {
    permission = await notifications.permission()
  } catch (error) {
    Logger.warn('Could not read the notification permission', { error })
    permission ??= 'blocked' // some screens wait for an answer
  }
  for (const listener of listeners) listener()
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  void refresh()
  const stopWatching = appState.onReturn(refresh) // the member may come back from the settings
  return () => {
    listeners.delete(listener)
    stopWatching()
  }
}

async function request({ canOpenSettings = false, provisional = false }) {
  await refresh()
  try {
    if (permission === 'blocked') {
      if (!canOpenSettings) return
      // Android also says so when its question was only dismissed, and then puts it again.
      await notifications.requestPermission({ provisional })
      await refresh()
      if (permission === 'blocked') await links.openSettings()
    } else if (provisional ? permission === 'undetermined' : permission !== 'granted') {
      await notifications.requestPermission({ provisional })
    }
  } catch (error) {
    Logger.warn('Could not ask for the notification permission', { error })
  }
  await refresh()
}

/** Settles once the member has answered, and never rejects. */
const requestNotificationPermission = (options?: { canOpenSettings?: boolean }) => request({ ...options })

/** The three facts are undefined until the phone has answered. */
export function useNotificationPermission() {
  const state = useSyncExternalStore(subscribe, () => permission)
  return {
    notificationPermission: state,
    hasNotificationPermission: state && (state === 'granted' || state === 'provisional'),
    canRequestNotificationPermission: state && state !== 'granted' && state !== 'blocked',
    requestNotificationPermission,
  }
}

export function useRequestNotificationPermissionOnMount({ onlyProvisional = false, enabled = true } = {}) {
  useEffect(() => {
    // The system's question would stand above the lock, and compete with its biometric prompt.
    let isWanted = enabled
    lockGate.whenOpen(() => {
      if (isWanted) void request({ provisional: onlyProvisional })
    })
    return () => void (isWanted = false)
  }, [enabled, onlyProvisional])
}
