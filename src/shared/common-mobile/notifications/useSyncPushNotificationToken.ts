import { url, useCurrentUserId, useRawApi, type Id } from '@/api-sdk/core'
import { device } from '@/platform/device'
import { getDefaultMobileHeaders } from '../api/MobileApiSdkProvider'
import { useCountryApp } from '../app/CountryApp'
import { sendPushTokenToIntercom } from '../support-chat/intercomUser'
import { storedPushRegistration, storePushRegistration } from './pushRegistration'
import { useSyncPushNotificationTokenBase } from './useSyncPushNotificationTokenBase'

/** For a country's signed-in screens: keeps this phone registered for the member's notifications, never for staff. */
export function useSyncPushNotificationToken() {
  const { pushTokenFields } = useCountryApp()
  const api = useRawApi()
  const userId = useCurrentUserId()

  async function register(member: Id, registrationToken: string, hasPermission: boolean) {
    // The token may come just after a sign-out.
    if (api.authHelpers.currentUserID() !== member) return
    const registration = { registrationToken, apiHost: api.apiHost, headers: getDefaultMobileHeaders() }
    // Stored first: the server may take it and the answer never come.
    if (storedPushRegistration()?.registrationToken !== registrationToken) storePushRegistration(registration)
    void sendPushTokenToIntercom()
    const { id } = await api.post(url<{ id?: Id }>`/push_notification_tokens`, {
      registration_token: registrationToken,
      platform: device.os,
      has_permission: hasPermission,
      ...pushTokenFields?.(member),
    })
    storePushRegistration({ ...registration, id })
  }

  useSyncPushNotificationTokenBase(
    userId && !api.authHelpers.superview ? (...facts) => register(userId, ...facts) : undefined,
  )
}
