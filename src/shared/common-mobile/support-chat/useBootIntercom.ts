import { useEffect } from 'react'
import type { Person } from '@/api-sdk/common/person'
import { useApi } from '@/api-sdk/common/useApi'
import { appState } from '@/platform/appState'
import { device } from '@/platform/device'
import { useCountryApp } from '../app/CountryApp'
import { usePreferences } from '../store/preferences'
import { initIntercomUser, updateIntercomUser } from './intercomUser'
import { Logger } from '@/foundation/logger'

/**
 * Makes the member known to the support chat, and again when their record changes. What fails is tried again at the next
 * return to the app. Staff don't write in their name.
 */
export function useBootIntercom(user: (Person & { lang: string | null }) | undefined) {
  const app = useCountryApp()
  const endpoints = useApi().user
  const { env, superviewId } = usePreferences()
  const { id: userId, email, firstName, lastName, lang } = user ?? {}
  const name = firstName ? `${firstName} ${lastName}` : undefined
  const hasChat = (env === 'prod' || env === 'demo') && !superviewId

  useEffect(() => {
    if (!hasChat || !userId) return undefined
    // The answers may arrive after their member has signed out.
    let isCurrent = true
    let stopWaiting = () => {}
    const boot = () =>
      Promise.all([
        endpoints.getIntercomUserHash({ userId, platform: device.os }),
        endpoints.getTrackingData(userId),
      ])
        .then(async ([hash, attributes]) => {
          if (isCurrent) await initIntercomUser(app, userId, hash)
          if (isCurrent) await updateIntercomUser({ ...attributes, email, name, language_override: lang })
        })
        .catch((error) => {
          if (!isCurrent) return
          Logger.warn('Failed to login/update Intercom user', { error })
          stopWaiting = appState.onReturn(() => {
            stopWaiting()
            void boot()
          })
        })
    void boot()
    return () => {
      isCurrent = false
      stopWaiting()
    }
  }, [app, endpoints, hasChat, userId, email, name, lang])
}
