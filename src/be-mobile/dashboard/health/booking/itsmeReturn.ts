import { CommonActions, useNavigation, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { Logger } from '@/foundation/logger'
import { storage } from '@/foundation/storage'
import type { DeeplinkHandlerParams } from '@/shared/common-mobile/deep-links/types'
import type { BeRoutes } from '../../../typed'

const WAITING_SCREEN_KEY = 'be-itsme-deeplink-current-route-key'

/** It outlasts the app, which the phone may end meanwhile. */
interface Waiting {
  routeKey: string
  /** Of the invitation that is being accepted. */
  sessionId?: string
}

/** Without a code, itsme has refused. */
export interface ItsmeAnswer {
  code?: string
  state: string
}

interface Params {
  sessionId?: string
  itsmeLoginCallbackState?: ItsmeAnswer
}

interface Screens {
  key?: string
  routes: { key?: string; state?: Screens }[]
}

function navigatorHolding(routeKey: string, screens: Screens | undefined): string | undefined {
  if (screens?.routes.some(({ key }) => key === routeKey)) return screens.key
  return screens?.routes.map(({ state }) => navigatorHolding(routeKey, state)).find(Boolean)
}

type Link = DeeplinkHandlerParams<Pick<BeRoutes, 'ItsmeInterrupted'>>

/** Hands the answer to the screen that waits for it. It proves nothing: any page can send it. */
export function itsmeContinueLoginDeepLinkHandler({
  navigate,
  navigation,
  query,
}: Pick<Link, 'navigate' | 'navigation' | 'query'>) {
  const state = query.get('state')
  const code = query.get('code') || undefined
  if (!state || !(code || query.has('error')))
    return Logger.warn('itsme deeplink handler: missing state or code')

  const { routeKey, sessionId } = storage.getObject<Waiting>(WAITING_SCREEN_KEY) ?? {}
  if (!routeKey) return Logger.warn('itsme deeplink handler: no screen is waiting')
  const target = navigatorHolding(routeKey, navigation.getState())
  if (!target) {
    // A screen that is left takes its key along, so this one ended with the app.
    storage.remove(WAITING_SCREEN_KEY)
    return navigate('ItsmeInterrupted', { sessionId })
  }

  Logger.info('itsme deeplink handler: updating current screen params', { routeKey })
  navigation.dispatch({
    ...CommonActions.setParams({ itsmeLoginCallbackState: { code, state } }),
    source: routeKey,
    target,
  })
}

/** Makes its screen the one that waits for itsme. */
export function useItsmeOAuthLoginState() {
  const navigation = useNavigation()
  const { key: routeKey, params } = useRoute()
  const { sessionId, itsmeLoginCallbackState } = (params ?? {}) as Params
  useEffect(() => {
    storage.setObject(WAITING_SCREEN_KEY, { routeKey, sessionId } satisfies Waiting)
    return () => storage.remove(WAITING_SCREEN_KEY)
  }, [routeKey, sessionId])

  return {
    itsmeLoginCallbackState,
    reset: () => navigation.dispatch(CommonActions.setParams({ itsmeLoginCallbackState: undefined })),
  }
}
