import { url, useApiSdk } from '@/api-sdk/core'
import { device } from '@/platform/device'
import { useCountryApp } from '@/shared/common-mobile/app/CountryApp'
import { usePreferences } from '@/shared/common-mobile/store/preferences'
import { initIntercomUser, updateIntercomUser } from '@/shared/common-mobile/support-chat/intercomUser'
import { useAnalytics } from '@/shared/common-mobile/tracking/TrackingNativeClientProvider'
import { intercomAppId, useFrConfig } from '../config'
import { getUserTrackingData, withoutPrivateProperties, type MemberRecords } from './getUserTrackingData'

/** Gives the step that makes the member known to analytics, then to the support chat. It stops at its first failure. */
export function useLoadPeopleTrackingData() {
  const sdk = useApiSdk()
  const config = useFrConfig()
  const app = useCountryApp()
  const { superviewId } = usePreferences()
  const { identify } = useAnalytics()

  return async function loadPeopleTrackingData(records: MemberRecords) {
    const userId = String(records.user.id)
    // The records may arrive after their member has signed out.
    if (superviewId || String(sdk.currentUserIdGetter()) !== userId) return

    const record = getUserTrackingData({
      ...records,
      platform: device.os,
      apiHost: sdk.rawApi.apiHost,
      frontEndHost: config.WEB_HOST,
      last_mobile_app_name: app.tracking.appName,
      last_mobile_app_version: device.appVersion,
      last_mobile_app_bundle_id: device.bundleId,
      app_version: device.appVersion,
    })
    identify(userId, withoutPrivateProperties(record))

    const hash = await sdk.rawApi.get(url<string>`/users/${userId}/intercom_identity_hash/${device.os}`)
    await initIntercomUser(app, userId, hash)
    await updateIntercomUser({ ...record, app_id: intercomAppId(config) })
  }
}
