import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { showToast } from '@/design-system'
import type { IncomingLink } from '@/platform/linkInbox'
import { links } from '@/platform/links'
import { lockGate } from '@/platform/lockGate'
import { NOWHERE } from '@/platform/settings'
import { useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { useCountryApp, type CountryApp } from '../app/CountryApp'
import { useConfig } from '../config/ConfigProvider'
import { nameByCountry, type Country } from '../country/countries'
import { useCountry } from '../country/CountryProvider'
import { openWhenReady } from '../navigation/openLater'
import { rootNavigation } from '../navigation/rootNavigation'
import { useIsLoggedIn } from '../session/LoginContext'
import { preferencesActions } from '../store/preferences'
import { trackCustomerIoLink } from '../tracking/trackCustomerIoLink'
import { useTracking } from '../tracking/TrackingProvider'
import { useT } from '../typed'
import { getMatchingDeeplinkHandler } from './getMatchingDeeplinkHandler'
import { parseDeeplink } from './parseDeeplink'
import type { DeeplinkHandlerEntry, DeeplinkHandlerParams } from './types'

/** One press can reach the app twice: as the launch link and as an event. */
const THROTTLE_MS = 5000

/** A link that changed the country, on its way to that country's app. */
let handedOver: { uri: string; country: Country } | undefined

const trackDeferredBranchLink = (uri: string | undefined, fields: string[]) =>
  Logger.info('Deferred deeplink opened', { fields, uri })

/** A link that doesn't wait for the tabs still waits for the code. */
const navigation: DeeplinkHandlerParams<unknown>['navigation'] = {
  getState: () => rootNavigation.getState(),
  dispatch: (action) => lockGate.whenOpen(() => rootNavigation.dispatch(action)),
  reset: (state) => lockGate.whenOpen(() => rootNavigation.reset(state)),
}

const rowsOf = (features: CountryApp['features']) =>
  features.flatMap<DeeplinkHandlerEntry>((feature) => feature.links ?? [])

function isAnswer(uri: string, { country, features }: CountryApp) {
  const link = parseDeeplink(uri, country)
  return link && getMatchingDeeplinkHandler(link.path, link.hash, rowsOf(features))?.isAnswer
}

function useOpenDeeplink() {
  const t = useT()
  const { country, features, getConfig } = useCountryApp()
  const { enabledCountries, updateCountry } = useCountry()
  const { env } = useConfig()
  const loggedIn = useIsLoggedIn().isLoggedIn === true
  const { trackEvent } = useTracking()
  const dispatch = useDispatch()

  return async ({ uri }: IncomingLink) => {
    const logged = { uri, country }
    const deeplink = parseDeeplink(uri, country)
    if (!deeplink) return Logger.warn('No deeplink found for uri and country', logged)

    const { path, hash, searchParams: query, type, forceCountry } = deeplink
    if (forceCountry === country) {
      Logger.warn(`Found country (${forceCountry}) in deeplink: proper country already set`)
    } else if (forceCountry && enabledCountries.includes(forceCountry)) {
      if (loggedIn) {
        // Whoever is invited to another country's cover would think that they have joined.
        const message = t('commonMobile:otherCountryLink', { country: nameByCountry[forceCountry] })
        showToast({ variant: 'informative', message, duration: 8000 })
        return Logger.warn('Ignoring deeplink because user is logged in to another country', logged)
      }
      Logger.warn(
        `Found country (${forceCountry}) in deeplink: updating country to load deeplink handlers`,
        logged,
      )
      handedOver = { uri, country: forceCountry }
      return updateCountry(forceCountry)
    }

    const handler = getMatchingDeeplinkHandler(path, hash, rowsOf(features))
    const isOurs = (forceCountry ?? deeplink.country) === country
    // The site has a page for whatever this country's app doesn't take.
    if (type === 'kivo' && !(handler && isOurs)) return links.openInBrowser(deeplink.uri)
    if (!handler) {
      const facts = { type, country: deeplink.country, env: deeplink.env }
      return Logger.warn('No deeplink handler matching', facts)
    }
    if (!isOurs) return Logger.warn('Ignoring deeplink because country does not match link country')

    if (deeplink.env && deeplink.env !== env) {
      if (loggedIn) {
        const envs = { deeplinkEnv: deeplink.env, currentEnv: env }
        return Logger.warn(
          'Ignoring deeplink because user is logged in and env does not match link env',
          envs,
        )
      }
      // The choice is stored, so the member could never sign in again.
      if (getConfig(deeplink.env).API_HOST.startsWith(NOWHERE))
        return Logger.warn('Ignoring deeplink because this build has no server for its env')
      Logger.debug(`Changing mobile env: ${env} to uri env: ${deeplink.env}`)
      dispatch(preferencesActions.updateEnv(deeplink.env))
    }

    const properties = { name: handler.name, uri, is_branch_link: type === 'branch' }
    Logger.debug('🔗 Tracking deeplink', properties)
    trackEvent({ name: 'deeplink_clicked', properties, options: { keepAddresses: true } })
    void trackCustomerIoLink(query.get('link_id'))

    const navigate = (name: string, params?: object) =>
      loggedIn ? openWhenReady(name, params) : rootNavigation.navigate(name, params)
    return handler.open({ navigate, navigation, loggedIn, path, query, hash, dispatch, uri })
  }
}

/** Hands each link to the `links` of the country's features. Mount it once the navigation is ready. */
export function useSetupDeeplinking() {
  const app = useCountryApp()
  const latest = useLatest(useOpenDeeplink())

  useEffect(() => {
    Logger.debug('Setting up deeplinking')
    const open = (link: IncomingLink) =>
      void latest.current(link).catch((error) => Logger.error('Could not open a deeplink', { error }))

    let lastArrival = -Infinity
    function receive(link: IncomingLink) {
      if (!link.isFromApp && !isAnswer(link.uri, app)) {
        if (Math.abs(Date.now() - lastArrival) <= THROTTLE_MS) return
        lastArrival = Date.now()
      }
      open(link)
    }

    const taken = handedOver
    handedOver = undefined
    if (taken?.country === app.country) receive({ uri: taken.uri, isFromApp: false })
    return links.listen(receive, trackDeferredBranchLink)
  }, [app, latest])
}
