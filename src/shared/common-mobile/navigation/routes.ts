import type { CountryApp } from '../app/CountryApp'
import type { Audience, LoadScreen, RouteDefinition } from '../app/feature'

export type Route = RouteDefinition & { name: string; when: Audience }
export type RouteTable = Map<string, Route>

export const firstRoute = (signedIn: boolean) => (signedIn ? 'Dashboard' : 'Landing')

/** The routes of all features, in the order of the list. */
export function collectRoutes({ features }: Pick<CountryApp, 'features'>) {
  const table: RouteTable = new Map()
  for (const { routes = {}, when = 'signedIn' } of features) {
    for (const [name, route] of Object.entries(routes) as [string, LoadScreen | RouteDefinition][]) {
      if (table.has(name)) throw new Error(`Two features give the route "${name}"`)
      table.set(name, { name, when, ...(typeof route === 'function' ? { load: route } : route) })
    }
  }
  return table
}

/** The texts that only a signed-in member needs, or all the others. */
export const textsFor = ({ features }: Pick<CountryApp, 'features'>, { signedIn }: { signedIn: boolean }) =>
  features.flatMap(({ texts, when = 'signedIn' }) =>
    texts && (when === 'signedIn') === signedIn ? [texts] : [],
  )
