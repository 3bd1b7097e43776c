import { useMemo } from 'react'
import { useCountryApp } from '../app/CountryApp'
import { collectRoutes } from './routes'

/** Every route that has a screen in this version of the app, for a name that comes from a server or an editor. */
export function useAllRouteNames(): ReadonlySet<string> {
  const { features } = useCountryApp()
  return useMemo(() => {
    const routes = [...collectRoutes({ features }).values()]
    return new Set(routes.flatMap(({ name, aliases = [] }) => [name, ...aliases]))
  }, [features])
}
