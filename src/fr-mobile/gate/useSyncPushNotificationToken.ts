import { useEffect } from 'react'
import { KivoFrApps, url, useCurrentUserId, useRawApi } from '@/api-sdk/core'
import { onTokensChange } from '@/api-sdk/core/auth/AuthHelpers'
import { executeHttpRequest } from '@/api-sdk/core/http/executeHttpRequest'
import { device } from '@/platform/device'
import { useSyncPushNotificationTokenBase } from '@/shared/common-mobile/notifications/useSyncPushNotificationTokenBase'
import { usePreferences } from '@/shared/common-mobile/store/preferences'
import { onSignOut } from '@/foundation/signOut'
import { useAppSelector, useTypedDispatch } from '../store/hooks'
import { pushNotificationTokensSyncAction } from '../store/slices'

/** Keeps this phone registered for the member's notifications, until they sign out. */
export function useSyncPushNotificationToken() {
  const api = useRawApi()
  const dispatch = useTypedDispatch()
  const userId = useCurrentUserId()
  const { superviewId } = usePreferences()

  async function register(registrationToken: string, hasPermission: boolean) {
    const { id } = await api.post(url<{ id: number }>`/push_notification_tokens`, {
      user_id: userId,
      registration_token: registrationToken,
      platform: device.os,
      has_permission: hasPermission,
      app: KivoFrApps.KivoInsurance,
    })
    dispatch(pushNotificationTokensSyncAction({ registrationToken, id }))
  }

  useSyncPushNotificationTokenBase(userId && !superviewId ? register : undefined)
  useDeletePushTokenAtSignOut()
}

/** By then the tokens are gone and the client sends nothing, so the request carries the last header itself. */
function useDeletePushTokenAtSignOut() {
  const { apiHost, authHelpers } = useRawApi()
  const id = useAppSelector((state) => state.pushNotificationTokens?.id)

  useEffect(() => {
    if (!id) return undefined
    let headers = authHelpers.getAuthorizationHeader('bearer')
    const stopWatching = onTokensChange(() => {
      if (authHelpers.get('token')) headers = authHelpers.getAuthorizationHeader('bearer')
    })
    const address = `${apiHost}/push_notification_tokens/${encodeURIComponent(id)}`
    const unregister = onSignOut(() =>
      executeHttpRequest(address, { method: 'DELETE', headers }).catch(() => {}),
    )
    return () => {
      stopWatching()
      unregister()
    }
  }, [id, apiHost, authHelpers])
}
