import { useEffect } from 'react'
import { useCurrentUserQuery } from '@/api-sdk/be/profile'
import { useApi } from '@/api-sdk/common/useApi'
import { device } from '@/platform/device'
import { useCountryApp } from '@/shared/common-mobile/app/CountryApp'
import { usePreferences } from '@/shared/common-mobile/store/preferences'
import { initIntercomUser, updateIntercomUser } from '@/shared/common-mobile/support-chat/intercomUser'
import { Logger } from '@/foundation/logger'

/** Makes the member known to the support chat, and again when their record changes. Staff don't write in their name. */
export function useBootIntercom() {
  const app = useCountryApp()
  const endpoints = useApi().user
  const { env, superviewId } = usePreferences()
  const { id: userId, email, firstName, lastName, lang } = useCurrentUserQuery().data ?? {}
  const name = `${firstName} ${lastName}`
  const hasChat = (env === 'prod' || env === 'demo') && !superviewId

  useEffect(() => {
    if (!hasChat || !userId) return undefined
    // The answers may arrive after their member has signed out.
    let isCurrent = true
    Promise.all([
      endpoints.getIntercomUserHash({ userId, platform: device.os }),
      endpoints.getTrackingData(userId),
    ])
      .then(async ([hash, attributes]) => {
        if (isCurrent) await initIntercomUser(app, userId, hash)
        if (isCurrent) await updateIntercomUser({ ...attributes, email, name, language_override: lang })
      })
      .catch((error) => isCurrent && Logger.warn('Failed to login/update Intercom user', { error }))
    return () => void (isCurrent = false)
  }, [app, endpoints, hasChat, userId, email, name, lang])
}
