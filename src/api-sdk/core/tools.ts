import type { QueryClient } from '@tanstack/react-query'
import type { ApiSdk } from './CommonApiSdkProvider'
import type { Api } from './http/Api'
import { createCamelCaseApi, type CamelCaseApi } from './http/camelCaseApi'
import type { Id } from './url'

/** What one run of an endpoint works with. The clients and `dispatch` stop with the session in which it began. */
export interface Tools {
  api: CamelCaseApi
  rawApi: Api
  cache: QueryClient
  dispatch: ApiSdk['dispatch']
  userId: Id | null
  hasSessionEnded: () => boolean
}

export function createTools(sdk: ApiSdk): Tools {
  const rawApi = sdk.rawApi.pinToSession()
  const hasSessionEnded = rawApi.authHelpers.watchSession()
  return {
    api: createCamelCaseApi(rawApi),
    rawApi,
    cache: sdk.queryClient,
    dispatch: (action) => hasSessionEnded() || sdk.dispatch(action),
    userId: sdk.currentUserIdGetter() ?? null,
    hasSessionEnded,
  }
}
