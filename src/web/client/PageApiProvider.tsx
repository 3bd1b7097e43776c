import { useEffect, useMemo, useState, type ReactNode } from 'react'
import {
  Api,
  CommonApiSdkProvider,
  createCamelCaseApi,
  createQueryClient,
  defaultConfig,
  onSessionRefused,
  useAuthHelpers,
  type ApiSdk,
} from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { storage } from '@/foundation/storage'
import { currentLanguage } from '@/foundation/texts'
import { useConfig } from './config'
import { getImpersonationState, IMPERSONATION_EXPIRY, reloadWhenImpersonationEnds } from './impersonation'
import { PageAuthHelpers, SESSION_KEY } from './PageAuthHelpers'
import { reauthenticate } from './reauthenticate'
import { useForgetVisitor } from './session'

interface Props extends Partial<Pick<ApiSdk, 'queryClient' | 'dispatch'>> {
  children: ReactNode
}

const withoutStore = () => {}

/** A page may lie open in its tab for days, and is refreshed on the return to it, as the app is. */
const { queries, mutations } = defaultConfig.defaultOptions
const pageConfig = { defaultOptions: { queries: { ...queries, refetchOnWindowFocus: true }, mutations } }

/** What changes in the browser's storage with the person whose account the page shows. */
const ownerKeys = [SESSION_KEY, IMPERSONATION_EXPIRY]

/** Hears of the ends that no press on "Log out" brings, and leaves nothing of the former member either. */
function SessionEnds() {
  const authHelpers = useAuthHelpers()
  const forgetVisitor = useForgetVisitor()

  useEffect(() => {
    const forget = () =>
      forgetVisitor().catch((error) => Logger.error('Could not forget a former member', { error }))
    const stopHearingRefusals = onSessionRefused(() => {
      authHelpers.logout()
      void forget().then(reauthenticate)
    })
    // Somebody may sign in or up while another is still signed in.
    let former = authHelpers.get('tokenPayload')
    const stopHearingSignIns = storage.onChange((key) => {
      if (key !== SESSION_KEY) return
      const present = authHelpers.get('tokenPayload')
      if (former !== null && present !== null && present !== former) void forget()
      former = present
    })
    return () => {
      stopHearingRefusals()
      stopHearingSignIns()
    }
  }, [authHelpers, forgetVisitor])

  return null
}

/** The insurer's API for a page of any country. `dispatch` is the store's, if the page has one. */
export function PageApiProvider({ queryClient: given, dispatch = withoutStore, children }: Props) {
  const config = useConfig()
  const apiHost = config.apiHost || config.API_HOST
  // Never the app's: that one is saved, and belongs to whoever is signed in there.
  const [queryClient] = useState(() => given ?? createQueryClient(pageConfig))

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

  useEffect(reloadWhenImpersonationEnds, [])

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
      <SessionEnds />
      {children}
    </CommonApiSdkProvider>
  )
}
