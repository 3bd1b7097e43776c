import { useMemo } from 'react'
import { useCountryApp } from '../app/CountryApp'

/** What leads to a route asks this first, and is left out or can't be pressed. */
export type IsBuilt<Routes> = (name: keyof Routes & string) => boolean

export const builtUnlessIn =
  <Routes>(notBuilt: readonly string[] = []): IsBuilt<Routes> =>
  (name) =>
    !notBuilt.includes(name)

/** For what several countries show: it asks the list of the country that runs. */
export function useIsBuilt<Routes>() {
  const { notBuilt } = useCountryApp()
  return useMemo(() => builtUnlessIn<Routes>(notBuilt), [notBuilt])
}
