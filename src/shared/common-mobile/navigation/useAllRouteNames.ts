import { useCountryApp, type CountryApp } from '../app/CountryApp'
import { collectRoutes } from './routes'

const namesOf = new WeakMap<CountryApp['features'], ReadonlySet<string>>()

/** Every route that has a screen in this version of the app, for a name that comes from a server or an editor. */
export function useAllRouteNames(): ReadonlySet<string> {
  const { features } = useCountryApp()
  const known = namesOf.get(features)
  if (known) return known
  const routes = [...collectRoutes({ features }).values()]
  const names = new Set(routes.flatMap(({ name, aliases = [] }) => [name, ...aliases]))
  namesOf.set(features, names)
  return names
}
