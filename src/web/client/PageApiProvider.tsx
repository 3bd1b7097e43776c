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
import { getImpersonationState } from './impersonation'
import { PageAuthHelpers, SESSION_KEY } from './PageAuthHelpers'
import { reauthenticate } from './reauthenticate'

interface Props extends Partial<Pick<ApiSdk, 'queryClient' | 'dispatch'>> {
  children: ReactNode
}

const withoutStore = () => {}

/** The insurer's API for a page of any country. `dispatch` is the store's, if the page has one. */
export function PageApiProvider({ queryClient: given, dispatch = withoutStore, children }: Props) {
  const config = useConfig()
  const apiHost = config.apiHost || config.API_HOST
  // Never the app's: that one is saved, and belongs to whoever is signed in there.
  const [queryClient] = useState(() => given ?? createQueryClient())

  const clients = useMemo(() => {
    const { impersonatedUserId, impersonationMode } = getImpersonationState()
    const authHelpers = new PageAuthHelpers(impersonatedUserId)
    const getHeaders = () => ({
      'Accept-Language': currentLanguage(),
      'X-APP-AUTH': 'cookie',
      ...(impersonatedUserId && {
        'X-APP-IMPERSONATED-USER': String(impersonatedUserId),
        'X-APP-IMPERSONATION-MODE': impersonationMode,
      }),
    })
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

  // Another tab has signed in or out: nothing of the former member may stay on the screen.
  useEffect(() => {
    const follow = ({ key }: StorageEvent) => key === SESSION_KEY && location.reload()
    window.addEventListener('storage', follow)
    return () => window.removeEventListener('storage', follow)
  }, [])

  return (
    <CommonApiSdkProvider {...clients} queryClient={queryClient} dispatch={dispatch}>
      {children}
    </CommonApiSdkProvider>
  )
}
