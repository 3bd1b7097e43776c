import { useEffect, useRef, useState } from 'react'
import { appState } from '@/platform/appState'
import { notifications } from '@/platform/notifications'
import { useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { giveUpFormerPushToken } from './pushRegistration'
import { useNotificationPermission } from './useNotificationPermission'

type Register = (registrationToken: string, hasPermission: boolean) => unknown

/**
 * Calls `register` when the token is known, and again when it or the permission changes. Without it nothing is sent.
 * What fails is tried again at the next return to the app, so let `register` reject.
 */
export function useSyncPushNotificationTokenBase(register?: Register) {
  const latest = useLatest(register)
  const isWanted = register !== undefined
  const { hasNotificationPermission } = useNotificationPermission()
  const [token, setToken] = useState<string>()
  const [retries, setRetries] = useState(0)
  const hasFailed = useRef(false)

  useEffect(
    () =>
      appState.onReturn(() => {
        if (hasFailed.current) setRetries((count) => count + 1)
        hasFailed.current = false
      }),
    [],
  )

  useEffect(() => {
    if (!isWanted) return
    const free = giveUpFormerPushToken()
    const listening = free.then(() => notifications.onPushToken(setToken)).catch(() => {}) // then asking for the token fails too
    free
      .then(() => notifications.pushToken())
      .then(setToken, (error) => {
        hasFailed.current = true
        Logger.warn('Could not get the push token', { error })
      })
    return () => void listening.then((stop) => stop?.())
  }, [isWanted, retries])

  useEffect(() => {
    if (!isWanted || !token || hasNotificationPermission === undefined) return
    const send = async () => latest.current?.(token, hasNotificationPermission)
    send().catch((error) => {
      hasFailed.current = true
      Logger.warn('Could not register the push token', { error })
    })
  }, [isWanted, token, hasNotificationPermission, retries, latest])
}
