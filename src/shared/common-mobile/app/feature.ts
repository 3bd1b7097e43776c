import type { NativeStackNavigationOptions, NativeStackScreenProps } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'
import type { TextLoaders } from '@/foundation/texts'
import type { DeeplinkHandlerEntry } from '../deep-links/types'

export type Audience = 'signedIn' | 'signedOut' | 'always'
export type LoadScreen = () => Promise<{ default: ComponentType<never> }>

export interface RouteDefinition<Params = unknown> {
  load: LoadScreen
  /** The route whose `<Stack />` or `<Tabs />` holds this one. Without it, the root stack. */
  in?: string
  /** Without it, what the feature says. */
  when?: Audience
  /** In the root stack: it exists only for a member with one of these, of the country's `useEntitlements`. */
  onlyWith?: readonly string[]
  as?: 'sheet' | 'modal'
  options?: NativeStackNavigationOptions
  /** Second names of this route. */
  aliases?: string[]
  /** For a navigator: its first screen lies below whatever is opened in it from outside. */
  rooted?: boolean
  /** The screen hides the splash itself, once it has something to show. */
  keepsSplash?: boolean
  /** Features whose texts it shows, though the country's list doesn't load them at its start. */
  textsOf?: readonly AnyFeature[]
  /** Screens with another id stack up; one that is open is returned to. */
  getId?(params: Params): string | undefined
  /** The id of the thing shown: all that analytics learns of the parameters. */
  trackingId?(params: Params): string | number | undefined
  /** What analytics and logs call the screen, when its own name would tell of the member's health. */
  trackedAs?: string
}

declare const types: unique symbol

/** What a folder adds to a country app. It loads before sign-in, so it holds only data and `import()`. */
export interface Feature<Routes = unknown, TextKey extends string = never> {
  /** Who sees its routes; "signedIn" without it. The texts of the others load at start. */
  when?: Audience
  routes?: { [Name in keyof Routes]: LoadScreen | RouteDefinition<Routes[Name]> }
  texts?: TextLoaders
  /** Rows that lead to other features' routes are written apart, as `DeeplinkHandlerEntry<FrRoutes>[]`. */
  links?: readonly DeeplinkHandlerEntry<Routes>[]
  /** Never set: it carries the types to `RoutesOf` and `TextsOf`. */
  [types]?: { routes: Routes; texts: TextKey }
}

export type AnyFeature = Omit<Feature<unknown, string>, 'routes'> & { routes?: object }

type Carried<Features extends readonly AnyFeature[]> = NonNullable<Features[number][typeof types]>
type Intersection<Union> = (Union extends unknown ? (all: Union) => void : never) extends (
  all: infer All,
) => void
  ? All
  : never
type RoutesIn<Types> = Types extends { routes: infer Routes }
  ? unknown extends Routes
    ? never
    : Routes
  : never

/** Write the list `as const`: the compiler would otherwise merge features that look alike. */
export type RoutesOf<Features extends readonly AnyFeature[]> = Intersection<RoutesIn<Carried<Features>>>
export type TextsOf<Features extends readonly AnyFeature[]> = Carried<Features>['texts']

/** A route with its own parameters. */
export type Target<Routes> = {
  [Name in keyof Routes & string]: { name: Name; params?: Routes[Name] }
}[keyof Routes & string]

export type ParamList<Routes> = { [Name in keyof Routes & string]: Extract<Routes[Name], object | undefined> }
export type ScreenProps<Routes, Name extends keyof Routes & string> = NativeStackScreenProps<
  ParamList<Routes>,
  Name
>
export type Navigation<Routes> = ScreenProps<Routes, keyof Routes & string>['navigation']
