import type { QueryClient } from '@tanstack/react-query'
import { renderHook } from '@testing-library/react-native'
import { Fragment, type ComponentType, type ReactNode } from 'react'
import {
  Api,
  CommonApiSdkProvider,
  createAuthHelper,
  createCamelCaseApi,
  createQueryClient,
  defaultConfig,
} from '@/api-sdk/core'
import type { withLocalServer } from './server'

/** A client for the local server. */
export const createTestApi = (authHelpers = createAuthHelper(), locale?: string) =>
  new Api({
    config: { PASSWORD_PREHASH_KEY: new Uint8Array(64), PASSWORD_PREHASH_LEN: 54 },
    apiHost: 'http://local/api',
    authHelpers,
    getHeaders: () => ({ 'X-APP-AUTH': 'bearer', 'X-APP-LOCALE': locale }),
  })

interface Options {
  /** The id of the member to sign in first. */
  as?: number
  /** Names the country of somebody who isn't signed in, where several have the path: "es-ES". */
  locale?: string
  /** By default a fresh one with the app's settings, whose retries don't wait. */
  queryClient?: QueryClient
  /** A provider that the hook needs besides. */
  provider?: ComponentType<{ children: ReactNode }>
}

/** Renders a hook under the API provider, against the server of `withLocalServer()`. */
export function renderApiHook<Result>(
  server: ReturnType<typeof withLocalServer>,
  useHook: () => Result,
  { as, locale, queryClient = createHastyClient(), provider: Provider = Fragment }: Options = {},
) {
  if (as) server.signIn(as)
  const rawApi = createTestApi(undefined, locale)
  const sdk = {
    rawApi,
    camelCaseApi: createCamelCaseApi(rawApi),
    queryClient,
    currentUserIdGetter: () => rawApi.authHelpers.currentUserID(),
    dispatch: jest.fn(),
  }
  const wrapper = ({ children }: { children: ReactNode }) => (
    <CommonApiSdkProvider {...sdk}>
      <Provider>{children}</Provider>
    </CommonApiSdkProvider>
  )
  return { ...renderHook(useHook, { wrapper }), sdk }
}

function createHastyClient() {
  const { queries, mutations } = defaultConfig.defaultOptions
  return createQueryClient({ defaultOptions: { queries: { ...queries, retryDelay: 0 }, mutations } })
}
