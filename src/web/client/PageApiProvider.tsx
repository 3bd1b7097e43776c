import { useEffect, useMemo, useState, type ReactNode } from 'react'
import {
  Api,
  CommonApiSdkProvider,
  createCamelCaseApi,
  createQueryClient,
  onSessionRefused,
  type ApiSdk,
} from '@/api-sdk/core'
import { currentLanguage } from '@/foundation/texts'
import { useConfig } from './config'
import { getImpersonationState, IMPERSONATION_EXPIRY, setupImpersonation } from './impersonation'
import { PageAuthHelpers, SESSION_KEY } from './PageAuthHelpers'
import { reauthenticate } from './reauthenticate'

interface Props extends Partial<Pick<ApiSdk, 'queryClient' | 'dispatch'>> {
  children: ReactNode
}

const withoutStore = () => {}

/** What changes in the browser's storage with the person whose account the page shows. */
const ownerKeys = [SESSION_KEY, IMPERSONATION_EXPIRY]

/** The insurer's API for a page of any country. `dispatch` is the store's, if the page has one. */
export function PageApiProvider({ queryClient: given, dispatch = withoutStore, children }: Props) {
  const config = useConfig()
  const apiHost = config.apiHost || config.API_HOST
  // Never the app's: that one is saved, and belongs to whoever is signed in there.
  const [queryClient] = useState(() => given ?? createQueryClient())

  const clients = useMemo(() => {
    const authHelpers = new PageAuthHelpers()
    const getHeaders = () => {
      // Read for each request, since an impersonation ends with its time or with the session.
      const { impersonatedUserId, impersonationMode } = getImpersonationState()
      return {
        'Accept-Language': currentLanguage(),
        'X-APP-AUTH': 'cookie',
        ...(impersonatedUserId && {
          'X-APP-IMPERSONATED-USER': String(impersonatedUserId),
          'X-APP-IMPERSONATION-MODE': impersonationMode,
        }),
      }
    }
    const rawApi = new Api({ config, apiHost, authHelpers, getHeaders })
    return {
      rawApi,
      camelCaseApi: createCamelCaseApi(rawApi),
      currentUserIdGetter: () => authHelpers.currentUserID(),
    }
  }, [config, apiHost])

  useEffect(
    () =>
      onSessionRefused(() => {
        clients.rawApi.authHelpers.logout()
        reauthenticate()
      }),
    [clients],
  )

  useEffect(setupImpersonation, [])

  // Nothing of a former member may stay on the screen when another tab has signed in or out, or when the browser's
  // Back shows the page as it was left.
  useEffect(() => {
    const follow = ({ key }: StorageEvent) => (key === null || ownerKeys.includes(key)) && location.reload()
    const comeBack = ({ persisted }: PageTransitionEvent) => persisted && location.reload()
    window.addEventListener('storage', follow)
    window.addEventListener('pageshow', comeBack)
    return () => {
      window.removeEventListener('storage', follow)
      window.removeEventListener('pageshow', comeBack)
    }
  }, [])

  return (
    <CommonApiSdkProvider {...clients} queryClient={queryClient} dispatch={dispatch}>
      {children}
    </CommonApiSdkProvider>
  )
}
