import type { NavigationProp } from '@react-navigation/native'
import type { Dispatch } from '@reduxjs/toolkit'

/** Opens a route by its name. For a signed-in member it waits until their screens stand. */
export type Navigate<Routes> = <Name extends keyof Routes & string>(
  name: Name,
  ...params: undefined extends Routes[Name] ? [params?: Routes[Name]] : [params: Routes[Name]]
) => void

export interface DeeplinkHandlerParams<Routes> {
  navigate: Navigate<Routes>
  /** For the few links that read the navigation's state or reset it. */
  navigation: Pick<NavigationProp<Record<string, object | undefined>>, 'dispatch' | 'getState' | 'reset'>
  loggedIn: boolean
  /** Still percent-encoded, without a trailing slash. The host of a scheme link is its first segment. */
  path: string
  query: URLSearchParams
  /** With its "#", or empty. */
  hash: string
  dispatch: Dispatch
  /** As it arrived, credentials included: never log it. */
  uri: string
}

/** One row of a feature's `links`. */
export interface DeeplinkHandlerEntry<Routes = Record<string, object | undefined>> {
  /** Reported with each click. */
  name: string
  /** An exact path wins over every predicate. */
  path: string | ((path: string, hash: string) => boolean)
  /** Among predicates the lowest wins (0 unless given): give a broad one a higher number. */
  order?: number
  /** The answer of an outside page that the app waits for. It passes however soon it follows another link, so its echo must do no harm. */
  isAnswer?: boolean
  open(params: DeeplinkHandlerParams<Routes>): unknown
}
