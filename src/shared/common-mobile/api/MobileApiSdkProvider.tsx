import { useEffect, useMemo, useRef, type ReactNode } from 'react'
import { useDispatch } from 'react-redux'
import {
  Api,
  CommonApiSdkProvider,
  createAuthHelper,
  createCamelCaseApi,
  usePersistedQueryClient,
} from '@/api-sdk/core'
import { device } from '@/platform/device'
import { currentLanguage, currentLocale, useLocale } from '@/foundation/texts'
import type { CountryApp } from '../app/CountryApp'
import { useConfig } from '../config/ConfigProvider'
import { usePreferences } from '../store/preferences'

export const getDefaultMobileHeaders = () => ({
  'X-APP-ORIGIN': 'kivo',
  'X-APP-VERSION': device.appVersion,
  'X-APP-BUILD-NUMBER': device.buildNumber,
  'X-APP-SYSTEM': `${device.systemName} ${device.systemVersion}`,
  'X-APP-LOCALE': currentLocale(),
  'X-APP-LANGUAGE': currentLanguage(),
  'X-APP-AUTH': 'bearer',
})

interface Props {
  cacheVersions: CountryApp['cacheVersions']
  children: ReactNode
}

/** Builds the client for the environment and the member. When one of them or the language changes, every answer is stale. */
export function MobileApiSdkProvider({ cacheVersions, children }: Props) {
  const { queryClient } = usePersistedQueryClient(cacheVersions)
  const dispatch = useDispatch()
  const config = useConfig()
  const { apiHost: customHost, superviewId } = usePreferences()
  const apiHost = (config.env === 'custom' && customHost) || config.API_HOST

  const clients = useMemo(() => {
    const authHelpers = createAuthHelper(Boolean(superviewId), superviewId)
    const rawApi = new Api({ config, apiHost, authHelpers, getHeaders: getDefaultMobileHeaders })
    return {
      rawApi,
      camelCaseApi: createCamelCaseApi(rawApi),
      currentUserIdGetter: () => authHelpers.currentUserID(),
    }
  }, [config, apiHost, superviewId])

  const clientsInUse = useRef(clients)
  useEffect(() => {
    const { authHelpers } = clients.rawApi
    let member = authHelpers.currentUserID()
    function invalidate() {
      const former = member
      member = authHelpers.currentUserID()
      // The screens still ask for the former member's records, which another member may not read.
      const isOtherMember = former !== null && member !== null && former !== member
      void queryClient.invalidateQueries({ refetchType: isOtherMember ? 'none' : 'active' })
    }
    // Not at the start: restored answers are stale already, and the first screen's requests would go out twice.
    if (clientsInUse.current !== clients) invalidate()
    clientsInUse.current = clients
    authHelpers.setCurrentUserIdChangedListener(invalidate)
    return () => authHelpers.setCurrentUserIdChangedListener()
  }, [clients, queryClient])

  // The server words its answers in the language of the request.
  const locale = useLocale()
  const localeOfAnswers = useRef(locale)
  useEffect(() => {
    if (localeOfAnswers.current !== locale) void queryClient.invalidateQueries()
    localeOfAnswers.current = locale
  }, [locale, queryClient])

  return (
    <CommonApiSdkProvider {...clients} queryClient={queryClient} dispatch={dispatch}>
      {children}
    </CommonApiSdkProvider>
  )
}
